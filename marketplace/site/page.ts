import { html } from 'hono/html';

export interface Page {
  title: string;
  intro: string;
  sections: [heading: string, text: string][];
}

export interface SiteTexts {
  footer: string;
  pages: Record<'customer-terms' | 'cgu' | 'cgv' | 'assurance' | 'confiance-securite' | 'credit-impot', Page>;
}

/** Makes the French space before punctuation non-breaking. */
const joined = (text: string) => text.replace(/ (?=[€:;?!])/g, '\u00a0');

export const style = html`<style>
  @font-face { font-family: Hanken; font-weight: 400; src: url(/fonts/400Regular); }
  @font-face { font-family: Hanken; font-weight: 700; src: url(/fonts/700Bold); }
  body { margin: 0 auto; max-width: 640px; padding: 16px 16px 32px; color: #13151b; background: #fff; font: 16px/24px Hanken, sans-serif; }
  header { color: #0078fa; font-size: 20px; font-weight: 700; line-height: 28px; }
  h1 { margin: 16px 0; font-size: 28px; line-height: 36px; }
  h2 { margin: 24px 0 4px; font-size: 18px; line-height: 24px; }
  p { margin: 0; }
  footer { margin-top: 32px; padding-top: 16px; border-top: 1px solid #e9eaec; color: #5d636a; font-size: 14px; line-height: 21px; }
</style>`;

/** A page of the marketplace's site. Inside the app it leaves out its own header, for the app shows one. */
export const page = (language: string, { title, intro, sections }: Page, footer: string, inApp: boolean) =>
  html`<!doctype html>
<html lang="${language}">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>${title} - Kavoro</title>
  ${style}
</head>
<body>
  ${inApp ? '' : html`<header>Kavoro</header>`}
  <h1>${title}</h1>
  <p>${joined(intro)}</p>
  ${sections.map(([heading, text]) => html`<h2>${heading}</h2><p>${joined(text)}</p>`)}
  <footer>${footer}</footer>
</body>
</html>`;
