import type { HelpTexts } from './outline';

export const nl: HelpTexts = {
  subjects: {
    account: 'Mijn account',
    requests: 'Mijn aanvragen',
    payment: 'Betaling en tegoed',
    trust: 'Vertrouwen en verzekering',
    changes: 'Wijzigen en annuleren',
  },
  sections: {
    profile: 'Mijn gegevens',
    rewards: 'VIP en vrienden uitnodigen',
    asking: 'Een aanvraag plaatsen',
    choosing: 'Een hulp kiezen',
    paying: 'Een klus betalen',
    guarantees: 'Onze garanties',
    moving: 'Een andere datum',
    canceling: 'Annuleren',
  },
  articles: {
    details: [
      'Mijn persoonlijke gegevens wijzigen',
      `<p>Open het tabblad Account en kies je persoonlijke gegevens. Tik op de regel die je wilt aanpassen.</p>
<p>Een nieuw e-mailadres bevestig je met een code die we naar je oude adres sturen.</p>
<p><a href="route/MyAccount">Mijn gegevens bekijken</a></p>`,
    ],
    alerts: [
      'Kiezen welke meldingen ik krijg',
      `<p>We laten het je weten als er een aanbod binnenkomt, als iemand je schrijft en de dag voor een klus. Je kiest zelf hoe: met een melding, een e-mail of een sms.</p>
<p><a href="route/MyNotifications">Mijn meldingen instellen</a></p>`,
    ],
    vip: [
      'Hoe word ik VIP?',
      `<p>Boek 6 klussen in een jaar en vul je profiel helemaal in. De status is gratis en geldt tot het einde van het volgende jaar.</p>
<h2>De voordelen</h2>
<ul><li>5% korting op alle klussen.</li><li>Je servicekosten terug als je annuleert.</li><li>Voorrang bij de klantenservice.</li></ul>
<p><a href="route/VipStatus">Mijn status bekijken</a></p>`,
    ],
    referral: [
      'Hoe werkt vrienden uitnodigen?',
      `<p>Stuur je vrienden je eigen link. Zij krijgen € 3 voor hun eerste klus en jij verdient 5% van alles wat ze uitgeven, voor altijd.</p>
<p>Je beloning komt op je tegoed zodra je vriend een klus heeft betaald.</p>
<p><a href="route/ShareKavoroToFriend">Vrienden uitnodigen</a></p>`,
    ],
    post: [
      'Hoe plaats ik een aanvraag?',
      `<p>Kies een klus, beantwoord een paar vragen en plaats je aanvraag. Dat is gratis en je zit nergens aan vast.</p>
<ul><li>Schrijf op wat er moet gebeuren, met de maten of het model.</li><li>Voeg een of twee foto's toe.</li><li>Vertel welk gereedschap er al is.</li></ul>
<p><a href="route/Jobs">Mijn aanvragen bekijken</a></p>`,
    ],
    price: [
      'Wat kost een klus?',
      `<p>Iedereen bepaalt zelf zijn prijs. Voor je boekt, zie je precies wat je betaalt: het loon van je hulp en de servicekosten, waarin de verzekering zit.</p>
<p>Een klus voor vandaag of morgen kost meestal iets meer.</p>`,
    ],
    choose: [
      'Hoe kies ik uit meerdere aanbiedingen?',
      `<p>Tik op een aanbod om het profiel te openen: de beoordelingen, de ervaring en het gereedschap.</p>
<p>Heb je nog een vraag? Stel die in het openbare gesprek bij je aanvraag.</p>`,
    ],
    noOffer: [
      'Ik krijg geen aanbod',
      `<p>Het eerste aanbod komt vaak binnen een uur. Blijft het stil, kies dan een andere dag of een ruimere tijd en maak je beschrijving duidelijker.</p>
<p><a href="article/date">De datum van een klus wijzigen</a></p>`,
    ],
    charged: [
      'Wanneer wordt er afgeschreven?',
      `<p>Je betaalt als je boekt. Wij bewaren het bedrag en betalen je hulp pas als jij bevestigt dat de klus klaar is.</p>
<p>Duurde het langer? Voeg de extra uren toe als je de betaling bevestigt. Betaal nooit contant, want dan ben je niet verzekerd.</p>
<p><a href="article/insurance">Wat de verzekering dekt</a></p>`,
    ],
    wallet: [
      'Waar is mijn tegoed voor?',
      `<p>Op je tegoed staat wat je van ons terugkrijgt, zoals geannuleerde klussen, cadeaukaarten en beloningen. Het gaat vanzelf van je volgende boeking af.</p>
<p>Het bedrag van geannuleerde klussen kun je ook op je bankrekening laten storten.</p>
<p><a href="route/MyWallet">Mijn tegoed bekijken</a></p>`,
    ],
    insurance: [
      'Ben ik verzekerd als er iets stukgaat?',
      `<p>Ja. Elke klus die je via Kavoro boekt en betaalt, is verzekerd, zonder eigen risico.</p>
<ul><li>Maak foto's en bewaar wat er kapot is.</li><li>Schrijf ons binnen vijf werkdagen.</li></ul>
<p><a href="route/ContactCustomerService">Schade melden</a></p>
<p><a href="site/{site}/assurance">De garanties lezen</a></p>`,
    ],
    verified: [
      'Hoe controleren jullie de profielen?',
      `<p>We controleren het identiteitsbewijs, de foto en de bankrekening van iedereen die klussen aanbiedt. Alleen klanten die hebben betaald, kunnen een beoordeling geven.</p>
<p><a href="route/TrustAndSecurity">Vertrouwen en veiligheid</a></p>`,
    ],
    date: [
      'De datum van een klus wijzigen',
      `<p>Heb je nog niet geboekt? Pas de datum dan aan bij je aanvraag.</p>
<p>Heb je al geboekt? Stel je hulp een andere datum voor. De oude afspraak blijft staan tot die is geaccepteerd.</p>
<p><a href="route/Jobs">Mijn aanvragen bekijken</a></p>`,
    ],
    cancel: [
      'Een boeking annuleren',
      `<p>Open je aanvraag en kies bij je hulp voor wijzigen of annuleren. Daarna zie je bij je tegoed hoeveel je terugkrijgt.</p>
<p>De prijs van de klus komt op je tegoed. De servicekosten krijg je ook terug, als tegoed voor de servicekosten van je volgende boekingen.</p>
<p><a href="article/wallet">Je tegoed laten uitbetalen</a></p>`,
    ],
    absent: [
      'Mijn hulp is niet gekomen',
      `<p>Bel eerst even: iedereen kan te laat zijn. Krijg je na een halfuur geen antwoord, annuleer dan de boeking. Je krijgt alles terug, ook de servicekosten.</p>
<p><a href="route/ContactCustomerService">De klantenservice schrijven</a></p>`,
    ],
  },
};
