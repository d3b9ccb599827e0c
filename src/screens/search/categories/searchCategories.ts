/*
 * Holds the category shortcuts as data, cards with pictures in pairs and plain lines in one list,
 * and turns a chosen one into route parameters. The lists differ only in their pictures and
 * grouping, so getCategoryParams serves both. The order of the arrays is the order on the screen.
 */
import { env } from '../../../config/env';

/** A shortcut into the Buy listing. The values are encoded as that page's route takes them. */
export interface SearchCategory {
  title: string;
  category?: string;
  subCategory?: string;
  /**
   * The one filter that each category must give; the others are optional.
   */
  itemType: string;
  minYear?: string;
  maxYear?: string;
}

export interface PopularCategory extends SearchCategory {
  imageLink: string;
}

/**
 * Already percent-encoded, with %20 for a space. Encoding it once more would give
 * "Single%2520Cards".
 */
const CARDS = 'Single%20Cards';
const COMICS = 'Comics';
const MEMORABILIA = 'Memorabilia';

/**
 * The name is the file name without its ending: "dc-comics" becomes
 * "/assets/images/category/dc-comics.png" after the base address.
 */
const picture = (name: string) => `${env.cloudFrontURL}/assets/images/category/${name}.png`;

/**
 * Sets no category, so these cards lead to Sub_Category and Item_Type alone.
 */
const popular = (title: string, subCategory: string, itemType: string, name: string) => ({
  title,
  subCategory,
  itemType,
  imageLink: picture(name),
});

/**
 * The tuple type holds each row to exactly two cards, so a view can rely on row[0] and fill both
 * halves.
 */
export const popularCategoryRows: [PopularCategory, PopularCategory][] = [
  [
    popular('Basketball Cards', 'Basketball', CARDS, 'basketball-cards'),
    popular('Baseball Cards', 'Baseball', CARDS, 'baseball-cards'),
  ],
  [
    popular('Football Cards', 'Football', CARDS, 'football-cards'),
    popular('Soccer Cards', 'Soccer', CARDS, 'soccer-cards'),
  ],
  [
    popular('Pokémon Cards', 'Pokemon', CARDS, 'pokemon-cards'),
    popular('Marvel Cards', 'Marvel', CARDS, 'marvel-cards'),
  ],
  [
    popular('Marvel Comics', 'Marvel', COMICS, 'marvel-comics'),
    popular('DC Comics', 'DC', COMICS, 'dc-comics'),
  ],
];

/**
 * Titles double as React keys and must stay unique. The modern and vintage entries split at
 * neighbouring years, one giving only a minimum of 1988, the other only a maximum of 1987.
 */
export const moreCategoryItems: SearchCategory[] = [
  { title: 'Modern Sports Cards', category: 'Sport', itemType: CARDS, minYear: '1988' },
  { title: 'Vintage Sports Cards', category: 'Sport', itemType: CARDS, maxYear: '1987' },
  { title: 'All Sports Cards', category: 'Sport', itemType: CARDS },
  { title: 'All Sports Memorabilia', category: 'Sport', itemType: MEMORABILIA },
  { title: 'Non-Sport Cards', category: 'Non-Sport', itemType: CARDS },
  { title: 'All Comics', itemType: COMICS },
  { title: 'Video Games', itemType: 'Video%20Games' },
  { title: 'Cases/Boxes/Packs', itemType: 'Cases%2FBoxes%2FPacks' },
  { title: 'Racing Cards', subCategory: 'Racing', itemType: CARDS },
  { title: 'Boxing/MMA Cards', subCategory: 'Boxing%2FMMA', itemType: CARDS },
  { title: 'Baseball Memorabilia', subCategory: 'Baseball', itemType: MEMORABILIA },
  { title: 'Football Memorabilia', subCategory: 'Football', itemType: MEMORABILIA },
  { title: 'History Memorabilia', subCategory: 'History', itemType: MEMORABILIA },
  { title: 'Tickets and Passes', itemType: 'Tickets%20and%20Passes' },
  { title: 'Sets and Collections', itemType: 'Sets%20and%20Collections' },
];

/** The parameters with which the listing shows a category. What it doesn't name stays out. */
export function getCategoryParams(category: SearchCategory): Record<string, string> {
  // These keys are the parameter names sent to the listing, so their spelling matters.
  const params = {
    Category: category.category,
    Sub_Category: category.subCategory,
    Item_Type: category.itemType,
    MinYear: category.minYear,
    MaxYear: category.maxYear,
  };
  // Drops undefined and empty values. "Vintage Sports Cards" leaves Category "Sport", Item_Type
  // "Single%20Cards" and MaxYear "1987".
  const given = Object.entries(params).filter((entry): entry is [string, string] => !!entry[1]);
  return Object.fromEntries(given);
}
