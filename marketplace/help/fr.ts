import type { HelpTexts } from './outline';

// Links stand alone: a visitor reads the articles without them.
export const fr: HelpTexts = {
  subjects: {
    account: 'Mon compte',
    requests: 'Mes demandes de service',
    payment: 'Paiement et cagnotte',
    trust: 'Confiance et assurance',
    changes: 'Modification et annulation',
  },
  sections: {
    profile: 'Mes informations',
    rewards: 'VIP et parrainage',
    asking: 'Publier une demande',
    choosing: 'Choisir un prestataire',
    employing: 'Kavoro Direct',
    paying: 'Régler un service',
    benefits: "CESU et crédit d'impôt",
    guarantees: 'Nos garanties',
    moving: 'Changer la date',
    canceling: 'Annuler',
  },
  articles: {
    details: [
      'Modifier mes informations personnelles',
      `<p>Votre prénom, votre numéro de téléphone et votre adresse servent aux prestataires que vous réservez, et à vos factures.</p>
<h2>Où les modifier ?</h2>
<p>Ouvrez l'onglet Compte, puis « Informations personnelles » et touchez la ligne à corriger.</p>
<h2>Bon à savoir</h2>
<ul><li>Pour changer d'adresse e-mail, nous vous envoyons d'abord un code à l'ancienne.</li><li>Après une première déclaration, seul le service client peut modifier votre identité.</li></ul>
<p><a href="route/MyAccount">Voir mes informations</a></p>`,
    ],
    alerts: [
      'Choisir les notifications que je reçois',
      `<p>Nous vous prévenons quand une offre arrive, quand un prestataire vous écrit et la veille d'un service. Vous décidez par quel moyen : notification, e-mail ou SMS.</p>
<p>Si rien n'arrive sur votre téléphone, vérifiez aussi que Kavoro a le droit d'envoyer des notifications dans les réglages de l'appareil.</p>
<p><a href="route/MyNotifications">Régler mes notifications</a></p>`,
    ],
    vip: [
      'Comment devenir VIP ?',
      `<p>Le statut VIP récompense les clients fidèles. Il est gratuit et reste valable jusqu'à la fin de l'année suivante.</p>
<h2>Les conditions</h2>
<ul><li>Réserver 6 services dans l'année.</li><li>Renseigner votre téléphone, votre civilité, votre date de naissance et votre adresse.</li></ul>
<h2>Les avantages</h2>
<ul><li>5 % de remise sur tous les services.</li><li>Les frais de service remboursés si vous annulez.</li><li>Une réponse prioritaire du service client.</li></ul>
<p><a href="route/VipStatus">Voir mon statut</a></p>`,
    ],
    referral: [
      'Comment fonctionne le parrainage ?',
      `<p>Invitez vos amis avec votre lien personnel : ils reçoivent 3 € pour leur premier service, et vous gagnez 5 % de tout ce qu'ils dépensent, à vie.</p>
<h2>Quand suis-je crédité ?</h2>
<p>Dès que votre filleul a payé un service. Le gain rejoint votre cagnotte et se déduit de votre prochaine réservation.</p>
<h2>Mon ami n'apparaît pas</h2>
<ul><li>Il doit créer son compte après avoir ouvert votre lien.</li><li>Un ami qui avait déjà un compte ne peut plus être parrainé.</li></ul>
<p><a href="route/ShareKavoroToFriend">Inviter des amis</a></p>`,
    ],
    post: [
      'Comment publier une demande ?',
      `<p>Choisissez un service, répondez à quelques questions et publiez : c'est gratuit et sans engagement.</p>
<h2>Pour recevoir de bonnes offres</h2>
<ul><li>Décrivez ce qu'il y a à faire, avec les dimensions ou le modèle.</li><li>Ajoutez une ou deux photos.</li><li>Dites si le matériel est sur place.</li></ul>
<p>Les prestataires proches de chez vous vous envoient ensuite leur prix. Vous êtes prévenu à chaque offre.</p>
<p><a href="route/Jobs">Voir mes demandes</a></p>`,
    ],
    price: [
      'Combien coûte un service ?',
      `<p>Chaque prestataire fixe son prix pour la durée que vous demandez. Avant de réserver, vous voyez le détail complet :</p>
<ul><li>la rémunération du prestataire ;</li><li>les frais de service, qui couvrent l'assurance et notre assistance ;</li><li>les charges sociales, si vous choisissez de le déclarer.</li></ul>
<p>Une demande pour aujourd'hui ou demain coûte en général un peu plus cher.</p>`,
    ],
    choose: [
      'Comment choisir entre plusieurs offres ?',
      `<p>Touchez une offre pour ouvrir le profil du prestataire : ses notes, les avis des clients, son matériel et son expérience.</p>
<ul><li>Le badge Top jobber distingue les prestataires les mieux notés et les plus fiables.</li><li>Le badge PRO signale une entreprise, qui peut vous remettre une facture.</li><li>Vous pouvez trier les offres par prix, par note ou par date.</li></ul>
<p>Une question avant de réserver ? Posez-la dans la discussion publique de votre demande.</p>`,
    ],
    noOffer: [
      'Je ne reçois pas d’offre',
      `<p>La première offre arrive souvent dans l'heure. Si rien ne vient, trois choses aident :</p>
<ul><li>proposez une autre date ou une heure plus souple ;</li><li>précisez la description et ajoutez des photos ;</li><li>répondez aux questions posées dans la discussion publique.</li></ul>
<p><a href="article/date">Changer la date d'un service</a></p>`,
    ],
    directEmployment: [
      'Employer la même personne toute l’année',
      `<p>Kavoro Direct s'occupe de votre employé de maison : le salaire part chaque semaine ou chaque mois, le bulletin de salaire est prêt et, si vous le souhaitez, les charges sont déclarées pour vous.</p>
<h2>Pour commencer</h2>
<ul><li>Choisissez un prestataire que vous connaissez, ou invitez votre employé actuel.</li><li>Fixez le taux horaire, les heures et le jour de paiement.</li><li>Prenez l'offre Basic ou Plus : le premier mois est offert et vous arrêtez quand vous voulez.</li></ul>
<p><a href="route/KavoroDirectInformation">Découvrir Kavoro Direct</a></p>`,
    ],
    salary: [
      'Changer les heures d’un salaire à venir',
      `<p>Votre employé est absent, ou reste une heure de plus ? Corrigez le paiement avant sa date.</p>
<ul><li>Ouvrez « Gérer mes paiements », puis « Modifier » à côté du paiement à venir.</li><li>Ajustez les heures ou le taux horaire : le total se recalcule.</li><li>Enregistrez pour ce paiement seul, ou pour tous les suivants.</li></ul>
<p>Pour une semaine sans travail, mettez 0 heure : rien ne sera prélevé.</p>
<p><a href="route/KavoroDirectListRelation">Voir mes employés de maison</a></p>`,
    ],
    charged: [
      'Quand suis-je débité ?',
      `<p>Vous payez en réservant, et nous gardons la somme jusqu'à la fin du service. Le prestataire n'est payé qu'une fois que vous avez confirmé que le travail est fait.</p>
<h2>Le travail a duré plus longtemps ?</h2>
<p>Ajoutez les heures supplémentaires au moment de confirmer le paiement. Ne réglez jamais en espèces : vous perdriez l'assurance.</p>
<p><a href="article/insurance">Ce que couvre l'assurance</a></p>`,
    ],
    wallet: [
      'À quoi sert ma cagnotte ?',
      `<p>Votre cagnotte réunit ce que nous vous devons. Elle se déduit toute seule de votre prochaine réservation.</p>
<ul><li>Les prestations annulées : ce montant peut aussi revenir sur votre compte bancaire.</li><li>Les frais de service remboursés : ils réduisent les frais des réservations suivantes.</li><li>Les cartes cadeaux, le parrainage et les promotions.</li></ul>
<h2>Demander un remboursement</h2>
<p>Dans « Mon solde », touchez « Remboursement ». Comptez trois à cinq jours ouvrés.</p>
<p><a href="route/MyWallet">Voir mon solde</a></p>`,
    ],
    cesu: [
      'Payer avec des tickets CESU',
      `<p>Scannez vos tickets papier ou saisissez leurs 26 chiffres, puis le code caché sous la zone à gratter. Le montant est utilisable sous un jour ouvré.</p>
<h2>À savoir avant d'envoyer</h2>
<ul><li>L'émetteur retient une commission de 6 %.</li><li>Un ticket est valable jusqu'au 31 janvier de l'année suivante et n'est pas remboursable.</li><li>Les professionnels ne peuvent pas être payés en CESU.</li><li>Le paiement en CESU comprend la déclaration du prestataire.</li></ul>
<p><a href="route/MyCesu">Voir mes tickets CESU</a></p>`,
    ],
    taxCredit: [
      'Obtenir le crédit d’impôt de 50 %',
      `<p>Ménage, jardinage, garde d'enfants, petit bricolage… la moitié de ce que vous payez pour un service à domicile peut vous revenir, même si vous n'êtes pas imposable.</p>
<h2>Ce que vous avez à faire</h2>
<ul><li>Activez la déclaration du prestataire au moment de réserver.</li><li>Vérifiez votre identité et votre adresse.</li><li>Au printemps, reportez le montant de l'attestation fiscale sur votre déclaration de revenus.</li></ul>
<p><a href="route/TaxCertificates">Voir mes attestations fiscales</a></p>
<p><a href="site/{site}/credit-impot">Les services concernés</a></p>`,
    ],
    insurance: [
      'Suis-je assuré en cas de casse ?',
      `<p>Oui. Tout service réservé et payé sur Kavoro est assuré, sans franchise et sans rien à souscrire.</p>
<h2>Que faire ?</h2>
<ul><li>Prenez des photos et gardez l'objet abîmé.</li><li>Écrivez-nous dans les cinq jours ouvrés, avec la raison « Sinistre / Malfaçon ».</li><li>Joignez une facture ou un devis si vous en avez un.</li></ul>
<p><a href="route/ContactCustomerService">Déclarer un sinistre</a></p>
<p><a href="site/{site}/assurance">Lire les garanties</a></p>`,
    ],
    verified: [
      'Comment les prestataires sont-ils vérifiés ?',
      `<p>Avant sa première offre, chaque prestataire nous envoie sa pièce d'identité, une photo et ses coordonnées bancaires. Les professionnels ajoutent leur numéro d'entreprise et leur assurance.</p>
<p>Seuls les clients qui ont payé un service peuvent laisser un avis. Un comportement vous a gêné ? Dites-le-nous : le profil est suspendu le temps de vérifier.</p>
<p><a href="route/TrustAndSecurity">Confiance et sécurité</a></p>`,
    ],
    date: [
      'Changer la date d’un service',
      `<h2>Vous n'avez pas encore réservé</h2>
<p>Modifiez la date dans les détails de votre demande. Les prestataires qui ont déjà fait une offre sont prévenus.</p>
<h2>Un prestataire est réservé</h2>
<p>Proposez-lui une autre date depuis la messagerie ou la demande. La réservation actuelle tient tant qu'il n'a pas accepté, et vous pouvez retirer votre proposition.</p>
<p><a href="route/Jobs">Voir mes demandes</a></p>`,
    ],
    cancel: [
      'Annuler une réservation',
      `<p>Ouvrez votre demande et choisissez de changer ou d'annuler le prestataire réservé. Vous retrouvez ensuite le montant remboursé dans « Mon solde ».</p>
<ul><li>Le prix de la prestation revient sur votre cagnotte.</li><li>Les frais de service y reviennent aussi, en crédit à valoir sur ceux de vos prochaines réservations.</li></ul>
<p>Vous préférez un autre prestataire ? Choisissez « Changer » : votre demande reçoit de nouvelles offres.</p>
<p><a href="article/wallet">Se faire rembourser sa cagnotte</a></p>`,
    ],
    absent: [
      'Mon prestataire n’est pas venu',
      `<p>Appelez-le d'abord depuis la messagerie : un retard arrive à tout le monde.</p>
<p>S'il ne répond pas au bout de trente minutes, annulez la réservation avec la raison « Le prestataire ne s'est pas présenté ». Vous êtes remboursé en entier, frais compris, et nous vous aidons à trouver quelqu'un d'autre.</p>
<p><a href="route/ContactCustomerService">Écrire au service client</a></p>`,
    ],
  },
};
