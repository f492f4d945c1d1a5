import { FaqParser, TicketComment, TicketDiscussion } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';
import photo from '../../assets/pictures/welcome.png';
import { Box } from '../Box';
import { addressOf } from '../pictures';

const address = addressOf(photo);

const article = `
<h2>Annuler ou déplacer une prestation</h2>
<p>Un imprévu&nbsp;? Vous pouvez <strong>annuler sans frais jusqu’à 24&nbsp;heures</strong> avant le début du job.
  Passé ce délai, une partie du montant revient au prestataire, qui avait réservé son temps pour vous.</p>
<img src="${address}" alt="Une cliente accueille son prestataire" />
<h3>Depuis l’application</h3>
<ol>
  <li>Ouvrez <a href="route/MyWallet">vos demandes</a> et choisissez celle qui ne convient plus.</li>
  <li>Touchez <em>Modifier</em>, puis <em>Changer la date</em> ou <em>Annuler</em>.</li>
  <li>Confirmez&nbsp;: le prestataire est prévenu aussitôt.</li>
</ol>
<h3>Ce qui vous est remboursé</h3>
<ul>
  <li><b>Plus de 24 heures avant</b>&nbsp;: la totalité.</li>
  <li><b>Moins de 24 heures avant</b>&nbsp;: la moitié, sauf cas de force majeure&nbsp;:
    <ul><li>hospitalisation,</li><li>intempéries qui empêchent de venir.</li></ul>
  </li>
</ul>
<table>
  <tr><th>Moyen de paiement</th><th>Délai</th></tr>
  <tr><td>Carte bancaire</td><td>3 à 5 jours</td></tr>
  <tr><td>Porte-monnaie</td><td>Immédiat</td></tr>
</table>
<blockquote>Le prestataire ne vient pas&nbsp;? Vous êtes remboursé en entier, toujours.</blockquote>
<hr>
<p>Pour aller plus loin&nbsp;:</p>
<p><a href="article/360012">Que faire si le prestataire est en retard&nbsp;?</a></p>
<p><a href="site/https://kavoro.test/fr/conditions#annulation">Nos conditions d’annulation, dans le détail</a></p>
<script>alert('jamais')</script>
`;

const message = `
<div>Bonjour Camille,</div><div><br></div>
<div>Merci pour votre message. Votre remboursement de <b>45,50&nbsp;€</b> est parti ce matin&nbsp;; il figurera sur
votre compte <u>d’ici vendredi</u>.<br><br><br>Le détail est sur <a href="https://kavoro.test/aide">notre site</a>.</div>
<p class="signature">Inès, service client<br>Du lundi au samedi, de 8 h à 20 h</p>`;

const log = (name: string) => (target: string, params?: object) => console.log(name, target, params);

const Article = (props: Partial<ComponentProps<typeof FaqParser>>) => (
  <Box>
    <FaqParser
      value={article}
      navigation={{ navigate: log('navigate'), push: log('push') }}
      routeNames={['MyWallet']}
      {...props}
    />
  </Box>
);

export const articles = {
  'Help article': <Article />,
  'Help article, for a visitor': (
    <Article value="<p>Une question&nbsp;? <a href='route/MyWallet'>Écrivez-nous.</a></p>" userConnected={false} />
  ),
  'Picture that is lost': <Article value='<img src="https://kavoro.invalid/plan.png" alt="Plan du quartier">' />,
  Tickets: (
    <>
      <TicketDiscussion
        title="Remboursement de ma prestation du 12 septembre"
        createdAt="Il y a 5 min"
        body="Inès : Votre remboursement est parti ce matin ; il figurera sur votre compte d’ici vendredi."
        unreadMessages={2}
        onPress={() => console.log('opened')}
      />
      <TicketDiscussion title="Facture" createdAt="Hier" body="Merci !" onPress={() => console.log('opened')} />
    </>
  ),
  'Ticket message': (
    <TicketComment
      firstName="Inès"
      createdAt="Aujourd’hui, 9:12"
      body={message}
      attachments={[
        { file_name: 'Justificatif de remboursement 2026-09-12.pdf', file_url: 'https://kavoro.test/1.pdf' },
        { file_name: 'photo.jpg', file_url: 'https://kavoro.test/photo', thumbnail_url: address },
      ]}
    />
  ),
};
