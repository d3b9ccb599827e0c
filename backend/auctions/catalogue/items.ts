/*
 * Makes up the thing behind a lot by drawing from weighted tables and word lists, so that cards,
 * comics and other goods turn up in set proportions. makeItem draws a field, a kind of thing and a
 * subject, builds what items have in common, and hands that base to card or thing, which add the
 * title, tags and grading. What they return decides the featured categories and feeds the
 * description, so those two come last. The draws share the one Random that is passed in, so adding
 * or moving a draw changes what the later ones are used for.
 */
import type { Lot } from '../../core/lot';
import type { Random } from '../../core/random';
import { type Subject, subjects } from './subjects';

/** What a thing is, without anything about its sale. */
export type Item = Pick<
  Lot,
  | 'title'
  | 'description'
  | 'category'
  | 'sub_category'
  | 'featured_categories'
  | 'tags'
  | 'item_type'
  | 'sport'
  | 'player'
  | 'player_subject'
  | 'team'
  | 'season'
  | 'year'
  | 'manufacturer'
  | 'set'
  | 'grading_company'
  | 'grade'
  | 'certification'
  | 'serial_number'
>;

/**
 * Pairs of a name and its weight. The weights of each table here add up to 100, so a weight reads
 * as a percentage.
 */
type Weights = readonly (readonly [string, number])[];

const sports: Weights = [
  ['Baseball', 30],
  ['Basketball', 26],
  ['Football', 18],
  ['Soccer', 12],
  ['Hockey', 6],
  ['Racing', 3],
  ['Boxing/MMA', 3],
  ['Golf', 1],
  ['Tennis', 1],
];

const sportItems: Weights = [
  ['Single Cards', 76],
  ['Memorabilia', 8],
  ['Game-Used Memorabilia', 4],
  ['Cases/Boxes/Packs', 4],
  ['Tickets and Passes', 3],
  ['Sets and Collections', 4],
  ['Experiences', 1],
];

/**
 * Keyed by the fields of the themes other than 'Sport'. A field without an entry falls back to the
 * kinds in sportItems. The same name has to be a key of subjects, where makeItem looks for
 * somebody to show.
 */
const otherItems: Record<string, Weights> = {
  Pokemon: [
    ['Single Cards', 80],
    ['Cases/Boxes/Packs', 14],
    ['Video Games', 6],
  ],
  Marvel: [
    ['Comics', 70],
    ['Single Cards', 25],
    ['Art', 5],
  ],
  DC: [
    ['Comics', 80],
    ['Single Cards', 12],
    ['Art', 8],
  ],
  'Pop Culture/Entertainment': [
    ['Memorabilia', 50],
    ['Art', 20],
    ['Video Games', 20],
    ['Tickets and Passes', 10],
  ],
  History: [
    ['Memorabilia', 50],
    ['Coins and Currency', 40],
    ['Art', 10],
  ],
};

const makers = ['Crestline', 'Goldleaf', 'Northway', 'Juniper & Sons', 'Halcyon', 'Topflight'];
const sets = ['Base', 'Heritage', 'Chromium', 'Prestige', 'Signature', 'Masterworks', 'Spectrum'];
const graders = ['Arbor', 'TrueGrade', 'Beacon'];
const grades: Weights = [
  ['GEM MT 10', 22],
  ['MINT 9', 30],
  ['NM-MT 8', 20],
  ['NM 7', 10],
  ['EX-MT 6', 7],
  ['EX 5', 5],
  ['VG 3', 4],
  ['PR 1', 2],
];
const specials = ['Rookie', 'Autograph', 'Refractor', 'Patch', 'Short Print', 'Die-Cut'];

/** The kinds of things that an auction can be about. */
export const themes = {
  everything: [
    ['Sport', 74],
    ['Pokemon', 9],
    ['Marvel', 6],
    ['DC', 5],
    ['Pop Culture/Entertainment', 3],
    ['History', 3],
  ],
  comics: [
    ['Marvel', 50],
    ['DC', 50],
  ],
  fantasy: [
    ['Pokemon', 80],
    ['Marvel', 20],
  ],
  sport: [['Sport', 100]],
} as const satisfies Record<string, Weights>;

export function makeItem(random: Random, theme: keyof typeof themes): Item {
  const field = random.weighted<string>(themes[theme]);
  const isSport = field === 'Sport';
  // Outside sport the field is itself the sub-category; 'Sport' needs a second draw to tell which
  // sport it is.
  const subCategory = isSport ? random.weighted(sports) : field;
  const itemType = random.weighted(isSport ? sportItems : (otherItems[field] ?? sportItems));
  const subject = random.pick(subjects[subCategory] ?? []);
  // The item dates from the subject's first year or later, more often within a short span than a
  // long one. A subject since 2020 with a draw of 9 would come to 2029, which the cap brings down
  // to 2025.
  const year = Math.min(2025, subject.since + random.whole(0, random.chance(0.6) ? 2 : 14));
  // There is no title yet; card and thing each add their own. The sport is set for sports items
  // alone, and subjectIsNew relies on that.
  const base: Item = {
    category: isSport ? 'Sport' : 'Non-Sport',
    sub_category: subCategory,
    item_type: itemType,
    featured_categories: [],
    tags: [],
    description: '',
    year,
    season: subCategory === 'Basketball' || subCategory === 'Hockey' ? seasonOf(year) : `${year}`,
    ...(isSport
      ? {
          sport: subCategory,
          player: subject.name,
          ...(subject.team ? { team: subject.team } : {}),
        }
      : { player_subject: subject.name }),
  };
  const item =
    itemType === 'Single Cards' ? card(random, base, subject) : thing(random, base, subject);
  // The spread comes first so that the two computed values replace the empty ones from the base.
  return {
    ...item,
    featured_categories: featuredOf(item),
    description: describe(random, item, subject),
  };
}

function card(random: Random, base: Item, subject: Subject): Item {
  const manufacturer = random.pick(makers);
  const set = random.pick(sets);
  // A sports card from the subject's first year is a rookie card without a draw. Otherwise this
  // can be false, which the filter on the title and the check for the tags both leave out.
  const special = subjectIsNew(subject, base)
    ? 'Rookie'
    : random.chance(0.4) && random.pick(specials);
  // 0 stands for a card that is not numbered. With a print of 25 and a draw of 7 the title gets '
  // 7/25' and the tags get 'Numbered'.
  const print = random.chance(0.15) ? random.pick([10, 25, 50, 99, 199]) : 0;
  const serial = print ? ` ${random.whole(1, print)}/${print}` : '';
  const isGraded = random.chance(0.85);
  const grade = random.weighted(grades);
  const grader = random.pick(graders);
  const number = `#${random.whole(1, 400)}`;
  // A finished title can read '2003 Goldleaf Heritage Patch Pebblit #12 7/25 - Arbor MINT 9'.
  const title = [base.season, manufacturer, set, special, subject.name, number].filter(Boolean);
  return {
    ...base,
    title: `${title.join(' ')}${serial}${isGraded ? ` - ${grader} ${grade}` : ''}`,
    manufacturer,
    set: `${base.year} ${manufacturer} ${set}`,
    tags: [...(special ? [special] : []), ...(print ? ['Numbered'] : [])],
    ...(isGraded
      ? {
          grading_company: grader,
          grade,
          certification: grader,
          serial_number: String(random.whole(10_000_000, 99_999_999)),
        }
      : {}),
  };
}

/**
 * Keyed by item type. Single cards and comics have no entry because they are dealt with before the
 * lookup; another type without one is called 'Collectible'.
 */
const things: Record<string, readonly string[]> = {
  Memorabilia: [
    'Signed Photograph',
    'Signed Jersey',
    'Signed Ball',
    'Signed Program',
    'Signed Poster',
  ],
  'Game-Used Memorabilia': ['Game-Worn Jersey', 'Game-Used Gloves', 'Game-Worn Gloves'],
  'Cases/Boxes/Packs': ['Sealed Hobby Box', 'Unopened Wax Pack', 'Factory Sealed Case'],
  'Tickets and Passes': ['Full Ticket', 'Ticket Stub', 'Season Pass'],
  'Sets and Collections': ['Complete Set', 'Near-Complete Set', 'Collection of 24 Cards'],
  Experiences: ['Dinner for Four with', 'Training Day with'],
  'Video Games': ['Sealed Cartridge', 'Complete in Box', 'Sealed Collector Edition'],
  Art: ['Original Cover Art', 'Numbered Lithograph', 'Artist Proof'],
  'Coins and Currency': ['Commemorative Silver Dollar', 'Proof Medal', 'Bank Note'],
};

function thing(random: Random, base: Item, subject: Subject): Item {
  if (base.item_type === 'Comics') {
    const issue = random.chance(0.2) ? 1 : random.whole(2, 180);
    // Halving a whole number gives steps of a half: a draw of 19 becomes '9.5' and a draw of 4
    // becomes '2.0'.
    const grade = (random.whole(4, 19) / 2).toFixed(1);
    const grader = random.pick(graders);
    return {
      ...base,
      title: `${subject.name} #${issue} (${base.year}) - ${grader} ${grade}`,
      manufacturer: `${base.sub_category} Comics`,
      grading_company: grader,
      grade,
      certification: grader,
      tags: issue === 1 ? ['First Issue', 'Key Issue'] : random.chance(0.2) ? ['Key Issue'] : [],
    };
  }
  const what = random.pick(things[base.item_type] ?? ['Collectible']);
  // The opening word of the phrase decides the autograph tag. The letter also goes to item types
  // that begin with 'Game', which leaves out 'Video Games'.
  const isSigned = what.startsWith('Signed');
  // Experiences put the name last, since phrases such as 'Training Day with' lead up to it.
  return {
    ...base,
    title:
      base.item_type === 'Experiences'
        ? `${what} ${subject.name}`
        : `${base.year} ${subject.name} ${what}`,
    tags: isSigned ? ['Autograph'] : [],
    ...(isSigned || base.item_type.startsWith('Game')
      ? { certification: 'Letter of Authenticity' }
      : {}),
  };
}

/**
 * Goes by the exact wording of the tags and grades set by card and thing, so a renamed one has to
 * be changed here as well. An item can land in several categories: a rookie card of 1975 with 'GEM
 * MT 10' gets Rookie Cards, Vintage Cards and Perfect Grades.
 */
function featuredOf(item: Item): string[] {
  const featured = [];
  if (item.tags.includes('Rookie')) featured.push('Rookie Cards');
  if (item.tags.includes('Autograph')) featured.push('Autographs');
  if ((item.year ?? 0) < 1988 && item.item_type === 'Single Cards') featured.push('Vintage Cards');
  if (item.grade === 'GEM MT 10') featured.push('Perfect Grades');
  if (item.tags.includes('Key Issue')) featured.push('Key Comics');
  return featured;
}

const praise = [
  'Sharp corners and strong colour make this one stand out.',
  'A piece that seldom comes to market in this state.',
  'Fresh from a private collection where it rested for decades.',
  'Well centred, with a clean surface under any light.',
];

function describe(random: Random, item: Item, subject: Subject): string {
  // Facts without a value are dropped, so an ungraded card shows no empty grade or certificate.
  const facts = [
    ['Year', item.season],
    ['Maker', item.manufacturer],
    ['Team', item.team],
    ['Grade', item.grade && `${item.grading_company} ${item.grade}`],
    ['Certificate', item.serial_number],
  ].filter(([, value]) => value);
  const list = facts.map(([name, value]) => `<li><strong>${name}:</strong> ${value}</li>`).join('');
  return `<p>${item.title}. ${random.pick(praise)}</p><ul>${list}</ul><p>${subject.name} has been followed by collectors since ${subject.since}. Please study the pictures: they are part of the description.</p>`;
}

/**
 * Creatures, heroes and the like have no sport, so they do not count as new even in their first
 * year.
 */
function subjectIsNew(subject: Subject, item: Item): boolean {
  return item.sport !== undefined && item.year === subject.since;
}

/**
 * The remainder and the padding carry a season over the turn of a century: 1999 gives '1999-00'
 * and 2008 gives '2008-09'.
 */
function seasonOf(year: number): string {
  return `${year}-${String((year + 1) % 100).padStart(2, '0')}`;
}
