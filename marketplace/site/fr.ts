import type { SiteTexts } from './page';

export const fr: SiteTexts = {
  footer: "Texte d'exemple du serveur de développement de Kavoro : il n'engage personne.",
  pages: {
    'customer-terms': {
      title: 'Conditions générales',
      intro:
        'Kavoro met en relation des personnes qui cherchent un coup de main à domicile et des prestataires, les jobbers. En créant un compte, vous acceptez les conditions ci-dessous.',
      sections: [
        [
          'Votre compte',
          "Vous devez avoir au moins 18 ans et donner des informations exactes. Votre mot de passe est personnel. Vous pouvez modifier vos informations ou supprimer votre compte à tout moment depuis le menu de l'application.",
        ],
        [
          'Vos demandes',
          "Publier une demande est gratuit et ne vous engage à rien. Vous vous engagez lorsque vous réservez l'offre d'un jobber : le prix affiché à ce moment-là comprend les frais de service.",
        ],
        [
          'Le paiement',
          "Votre paiement est conservé jusqu'à la fin de la prestation. Le jobber est payé au tarif convenu, une fois que vous avez confirmé que le travail est fait.",
        ],
        [
          "L'annulation",
          'Vous pouvez annuler une réservation depuis votre demande. Le montant remboursé rejoint votre cagnotte.',
        ],
        [
          'Vos données',
          "Nous utilisons vos données pour vous rendre le service que vous demandez et nous ne les vendons pas. Vous pouvez les consulter, les corriger ou en demander l'effacement auprès du service client.",
        ],
      ],
    },
    cgu: {
      title: "Conditions générales d'utilisation",
      intro: "Ces conditions s'appliquent à toute personne qui utilise l'application ou le site de Kavoro.",
      sections: [
        [
          'Notre rôle',
          'Kavoro vous met en relation avec des prestataires indépendants. Vous choisissez librement parmi leurs offres.',
        ],
        [
          'Vos échanges',
          'Restez courtois. Ne publiez ni numéro de téléphone ni adresse dans la discussion publique : ils sont transmis au prestataire que vous réservez.',
        ],
        [
          'Vos avis',
          'Un avis décrit une prestation qui a réellement eu lieu. Nous retirons ceux qui sont injurieux ou sans rapport avec elle.',
        ],
      ],
    },
    cgv: {
      title: 'Conditions générales de vente',
      intro: "Ces conditions s'appliquent dès que vous réservez une offre sur Kavoro.",
      sections: [
        [
          'Le prix',
          "Il comprend la rémunération du prestataire et les frais de service. Le total s'affiche avant que vous ne payiez.",
        ],
        [
          'Les heures supplémentaires',
          'Si la prestation dure plus longtemps que prévu, vous les ajoutez au moment de valider le paiement.',
        ],
        [
          'Le remboursement',
          'Après une annulation, la somme est créditée sur votre cagnotte. Vous pouvez en demander le virement sur votre compte bancaire.',
        ],
      ],
    },
    assurance: {
      title: 'Assurance',
      intro:
        "Toutes les prestations validées et payées en intégralité sur Kavoro sont couvertes par notre assurance, sans franchise. Vous n'avez rien à souscrire.",
      sections: [
        [
          'Ce qui est couvert',
          'Les dommages corporels et matériels causés chez vous par le jobber pendant la prestation : une vitre cassée, un parquet rayé, un meuble abîmé lors de son montage ou une blessure accidentelle.',
        ],
        [
          "Ce qui ne l'est pas",
          "Les prestations réglées en dehors de Kavoro, les dégâts antérieurs à l'intervention, l'usure normale et les travaux qui demandent une garantie décennale.",
        ],
        [
          'En cas de sinistre',
          "Prenez des photos, gardez les objets abîmés et prévenez le service client dans les cinq jours ouvrés. Indiquez la demande concernée : nous nous occupons du dossier avec l'assureur et le jobber.",
        ],
      ],
    },
    'confiance-securite': {
      title: 'Confiance et sécurité',
      intro: 'Ouvrir sa porte demande de la confiance. Voici ce que nous faisons pour la mériter.',
      sections: [
        [
          'Des profils vérifiés',
          "Nos équipes contrôlent chaque profil avant sa première offre : photo, pièce d'identité, sécurité sociale et compte bancaire. Les professionnels transmettent aussi leur numéro d'entreprise et leur attestation d'assurance.",
        ],
        [
          'Des avis authentiques',
          'Seul un client qui a payé une prestation sur Kavoro peut la noter. Nous ne modifions pas les avis et nous ne retirons que ceux qui sont injurieux ou hors sujet.',
        ],
        [
          'Des paiements protégés',
          "Votre carte est enregistrée par notre prestataire de paiement, jamais par le jobber. Payez toujours dans l'application : c'est ce qui vous donne droit à l'assurance et au remboursement en cas d'annulation.",
        ],
        [
          'Une équipe à votre écoute',
          "Le service client répond du lundi au samedi, de 9h à 18h. Signalez-nous tout comportement qui vous met mal à l'aise : nous suspendons le profil concerné le temps de vérifier.",
        ],
      ],
    },
    'credit-impot': {
      title: "Crédit d'impôt",
      intro:
        "En France, la moitié de ce que vous dépensez pour un service à la personne à votre domicile vous revient sous forme de crédit d'impôt, que vous soyez imposable ou non.",
      sections: [
        [
          'Les services concernés',
          "Le ménage, le jardinage, le petit bricolage, la garde d'enfants, le soutien scolaire, l'aide aux personnes âgées et l'assistance informatique, entre autres. Un déménagement ou des travaux de rénovation n'y donnent pas droit.",
        ],
        [
          'Les plafonds',
          "Vos dépenses sont retenues jusqu'à 12 000 € par an, auxquels s'ajoutent 1 500 € par enfant à charge, sans dépasser 15 000 €. Certains services ont leur propre limite : 5 000 € pour le jardinage, 3 000 € pour l'informatique et 500 € pour le petit bricolage.",
        ],
        [
          'Un exemple',
          "Pour 40 € de ménage déclarés, vous recevez 20 € de crédit d'impôt. La prestation vous coûte donc 20 €.",
        ],
        [
          'Ce que vous avez à faire',
          'Activez la déclaration au moment de réserver. Au printemps, téléchargez votre attestation fiscale depuis la cagnotte et reportez le montant sur votre déclaration de revenus.',
        ],
      ],
    },
  },
};
