import { Hono } from 'hono';
import type { Env } from '../server/protocol';
import { fr } from '../site/fr';
import { nl } from '../site/nl';
import { type Page, page } from '../site/page';
import { partnerPages } from '../site/partners';

const stores: Record<string, string> = { ios: "l'App Store", android: 'Google Play' };
const apps: Record<string, [name: string, purpose: string]> = {
  customer: ['Kavoro', 'Trouvez un coup de main près de chez vous.'],
  jobber: ['Kavoro Jobber', 'Proposez vos services et choisissez vos jobs.'],
};

export const site = new Hono<Env>()
  .get('/:site{site\\.[a-z]+}/:page', (c) => {
    const language = c.req.param('site') === 'site.nl' ? 'nl' : 'fr';
    const { pages, footer } = { fr, nl }[language];
    const found = (pages as Record<string, Page>)[c.req.param('page')];
    return found ? c.html(page(language, found, footer, c.req.query('inapp') === 'true')) : c.notFound();
  })
  .on('GET', Object.keys(partnerPages), (c) => c.html(page('fr', partnerPages[c.req.path]!, fr.footer, true)))
  .get('/invitation/:code', (c) => {
    const intro = 'Un ami vous offre 3 € à utiliser sur votre premier service.';
    const text = "Créez votre compte dans l'application : la remise s'applique à votre première réservation.";
    return c.html(
      page('fr', { title: 'Bienvenue sur Kavoro', intro, sections: [['En profiter', text]] }, fr.footer, false),
    );
  })
  .get('/issuers/:issuer', (c) => {
    const intro = "Avec une vraie version de l'application, ce lien ouvre le site de votre émetteur de CESU.";
    const text = "Vous y choisissez le bénéficiaire, puis vous indiquez la référence copiée dans l'application.";
    return c.html(
      page('fr', { title: 'Espace bénéficiaire', intro, sections: [['Payer en e-CESU', text]] }, fr.footer, false),
    );
  })
  .get('/stores/:store/:app', (c) => {
    const store = stores[c.req.param('store')];
    const app = apps[c.req.param('app')];
    if (!store || !app) return c.notFound();
    const [title, intro] = app;
    const text = `Avec une vraie version de l'application, ce lien ouvre sa fiche dans ${store}.`;
    return c.html(page('fr', { title, intro, sections: [['Télécharger', text]] }, fr.footer, false));
  });
