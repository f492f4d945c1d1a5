import type { SiteTexts } from './page';

export const nl: SiteTexts = {
  footer: 'Voorbeeldtekst van de ontwikkelserver van Kavoro: er kunnen geen rechten aan worden ontleend.',
  pages: {
    'customer-terms': {
      title: 'Algemene voorwaarden',
      intro:
        'Kavoro brengt mensen die thuis hulp zoeken in contact met dienstverleners, de jobbers. Door een account aan te maken, ga je akkoord met de voorwaarden hieronder.',
      sections: [
        [
          'Je account',
          'Je bent minstens 18 jaar en geeft juiste gegevens op. Je wachtwoord is persoonlijk. Via het menu van de app kun je je gegevens altijd wijzigen of je account verwijderen.',
        ],
        [
          'Je aanvragen',
          'Een aanvraag plaatsen is gratis en verplicht je tot niets. Pas als je het aanbod van een jobber boekt, ga je een overeenkomst aan. De prijs die je dan ziet, is inclusief servicekosten.',
        ],
        [
          'Betaling',
          'Je betaling wordt vastgehouden tot de klus klaar is. De jobber krijgt het afgesproken bedrag zodra jij hebt bevestigd dat het werk gedaan is.',
        ],
        ['Annuleren', 'Je kunt een boeking annuleren vanuit je aanvraag. Wat je terugkrijgt, komt op je tegoed.'],
        [
          'Je gegevens',
          'We gebruiken je gegevens om de dienst te leveren waar je om vraagt en verkopen ze niet. Via de klantenservice kun je ze inzien, laten verbeteren of laten wissen.',
        ],
      ],
    },
    cgu: {
      title: 'Gebruiksvoorwaarden',
      intro: 'Deze voorwaarden gelden voor iedereen die de app of de site van Kavoro gebruikt.',
      sections: [
        ['Onze rol', 'Kavoro brengt je in contact met zelfstandige jobbers. Je kiest zelf uit hun aanbiedingen.'],
        [
          'Je berichten',
          'Blijf beleefd. Zet geen telefoonnummer of adres in het openbare gesprek: de jobber die je boekt, krijgt ze van ons.',
        ],
        [
          'Je beoordelingen',
          'Een beoordeling gaat over een klus die echt is gedaan. Wat beledigend is of er niets mee te maken heeft, halen we weg.',
        ],
      ],
    },
    cgv: {
      title: 'Verkoopvoorwaarden',
      intro: 'Deze voorwaarden gelden zodra je op Kavoro een aanbod boekt.',
      sections: [
        [
          'De prijs',
          'De prijs bestaat uit de vergoeding van de jobber en de servicekosten. Je ziet het totaal voordat je betaalt.',
        ],
        [
          'Extra uren',
          'Duurt de klus langer dan gepland, dan voeg je de extra uren toe wanneer je de betaling bevestigt.',
        ],
        [
          'Terugbetaling',
          'Na een annulering komt het bedrag op je tegoed. Je kunt het naar je bankrekening laten overmaken.',
        ],
      ],
    },
    assurance: {
      title: 'Verzekering',
      intro:
        'Elke klus die via Kavoro is bevestigd en volledig betaald, valt onder onze verzekering. Zonder eigen risico, en je hoeft er niets voor te doen.',
      sections: [
        [
          'Wat is verzekerd',
          'Letsel en schade die de jobber tijdens de klus bij je thuis veroorzaakt, zoals een gebroken ruit, een kras in het parket of een meubel dat bij het monteren beschadigd raakt.',
        ],
        [
          'Wat is niet verzekerd',
          'Klussen die buiten Kavoro om zijn betaald, schade die er al was en gewone slijtage.',
        ],
        [
          'Schade melden',
          "Maak foto's, bewaar wat beschadigd is en meld het binnen vijf werkdagen bij de klantenservice. Vermeld om welke aanvraag het gaat, dan regelen wij het met de verzekeraar en de jobber.",
        ],
      ],
    },
    'confiance-securite': {
      title: 'Vertrouwen en veiligheid',
      intro: 'Iemand binnenlaten vraagt vertrouwen. Dit doen wij om dat te verdienen.',
      sections: [
        [
          'Gecontroleerde profielen',
          'Ons team controleert elk profiel vóór het eerste aanbod: foto, identiteitsbewijs en bankrekening. Professionals geven ook hun KVK-nummer en een bewijs van verzekering door.',
        ],
        [
          'Echte beoordelingen',
          'Alleen wie een klus via Kavoro heeft betaald, kan die beoordelen. We passen beoordelingen niet aan en verwijderen alleen wat beledigend is of niet over de klus gaat.',
        ],
        [
          'Veilig betalen',
          'Je kaart wordt bewaard door onze betaalpartner, nooit door de jobber. Betaal altijd in de app: alleen dan ben je verzekerd en krijg je je geld terug bij een annulering.',
        ],
        [
          'Een team dat luistert',
          'De klantenservice is er van maandag tot en met zaterdag, van 9.00 tot 18.00 uur. Voel je je ergens niet prettig bij? Meld het ons, dan zetten we het profiel op pauze terwijl we het uitzoeken.',
        ],
      ],
    },
    'credit-impot': {
      title: 'Belastingkrediet in Frankrijk',
      intro:
        'Wie in Frankrijk belasting betaalt, krijgt de helft van de kosten voor hulp aan huis terug als belastingkrediet. In Nederland bestaat deze regeling niet.',
      sections: [
        [
          'Heb je een woning in Frankrijk?',
          'Ben je daar fiscaal inwoner, dan tellen onder meer schoonmaak, tuinwerk, kleine klussen en kinderopvang aan huis mee, tot een jaarlijks maximum. De Franse site van Kavoro legt uit hoe je het aanvraagt.',
        ],
      ],
    },
  },
};
