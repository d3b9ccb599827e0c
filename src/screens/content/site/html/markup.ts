/*
 * Small functions that each return a piece of HTML as a string, and page, which joins such pieces
 * and puts the shared styles before them. Arguments are inserted as they are, so pieces can be
 * nested, and callers write characters such as an ampersand as entities. The style rules apply
 * only below an element with the id page-content, which page does not create: whoever shows the
 * HTML has to place it inside one.
 */
import { fontFamily } from '../../../../ui/theme/tokens';

/** The pages of the site that are HTML share their classes and their looks. */
const styles = `
#page-content .flexContainer { display: flex; flex-direction: column; align-items: center;
  overflow-x: hidden; color: #212121; font-family: ${fontFamily.AktivGrotesk}; }
#page-content .staticContent { box-sizing: border-box; width: 100%; max-width: 750px; padding: 0 16px 32px; }
#page-content .mainTitle { margin: 32px 0; font-size: 22px; font-weight: 600; text-align: center; }
#page-content .sectionTitle { margin: 40px 0 16px; font-size: 20px; font-weight: 600; }
#page-content .title { display: block; margin-top: 24px; font-size: 16px; font-weight: 600; }
#page-content li.title { display: list-item; }
#page-content .text, #page-content .subtext { font-size: 14px; line-height: 1.7; margin: 8px 0; }
#page-content .subtext { padding: 0 15px; }
#page-content .bold, #page-content b { font-weight: 600; }
#page-content .blackLink { color: #000; overflow-wrap: anywhere; }
#page-content ul, #page-content ol { padding-left: 24px; margin: 8px 0; }
#page-content #bidding_table { border: 1px solid #000; border-collapse: collapse; margin: 16px 0; font-size: 14px; }
#page-content #bidding_table :is(th, td) { border: 1px solid #dadada; padding: 6px 24px; text-align: center;
  vertical-align: top; }
#page-content .profile__Container { display: flex; gap: 24px; padding: 24px 0; border-bottom: 1px solid #dadada; }
#page-content .profile__Container:last-of-type { border-bottom: 0; }
#page-content .profile__Container img { display: block; width: 230px; height: 280px; object-fit: cover; }
#page-content .subsectionTitle { display: block; padding: 0 15px; font-weight: 700; }
@media (max-width: 430px) { #page-content .profile__Container { flex-direction: column; } }
`;

/**
 * An object instead of a bare string, so the type checker tells a finished page from a section,
 * which is just a string.
 */
export interface Page {
  html: string;
}

/** A page with one column to read. */
export const page = (...content: string[]): Page => ({
  html: `<style>${styles}</style><div class="flexContainer"><div class="staticContent">${content.join('')}</div></div>`,
});

/**
 * The look comes from the class and the rank from aria-level, so p and span can serve as headings.
 * Without an id, or with an empty one, the attribute is left out.
 */
const heading = (tag: string, className: string, level: number, text: string, id?: string) =>
  `<${tag} class="${className}" role="heading" aria-level="${level}"${id ? ` id="${id}"` : ''}>${text}</${tag}>`;

export const mainTitle = (text: string) => heading('p', 'mainTitle', 1, text);
export const sectionTitle = (text: string, id?: string) =>
  heading('p', 'sectionTitle', 2, text, id);
export const title = (text: string) => heading('span', 'title', 3, text);
export const text = (content: string) => `<p class="text">${content}</p>`;
export const subtext = (content: string) => `<p class="subtext">${content}</p>`;
/**
 * Each entry becomes one li, so two entries give a ul with two items, and none gives an empty ul.
 */
export const list = (...entries: string[]) =>
  `<ul>${entries.map((entry) => `<li class="text">${entry}</li>`).join('')}</ul>`;

/**
 * Without a target the link opens in place and rel is dropped too. With '_blank', noopener keeps
 * the opened page from reaching this one through window.opener.
 */
export const link = (href: string, content: string, target?: '_blank') =>
  `<a class="blackLink" href="${href}"${target ? ` target="${target}" rel="noopener"` : ''}>${content}</a>`;
export const mail = (address: string) => link(`mailto:${address}`, address);

/** Questions with what is written under each. */
export const questions = (...all: [question: string, ...answer: string[]][]) =>
  all.map(([question, ...answer]) => title(question) + answer.join('')).join('');
