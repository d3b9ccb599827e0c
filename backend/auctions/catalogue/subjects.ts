/*
 * Invents the people, creatures, heroes and events that items are about, grouped by sub-category.
 * The lists are built once, when the module loads: players are put together from first names, last
 * names and clubs, while the other groups take their names as listed and get their years by
 * position. The word lists have to stand above subjects, because the functions that fill it read
 * them at once and would fail on a constant that is not yet set.
 */
import { Random } from '../../core/random';

/** Somebody or something that is shown on a card, a cover or a jersey. */
export interface Subject {
  name: string;
  team?: string;
  /** The year of the first card. */
  since: number;
}

const cities =
  'Port Alder,Cedar Falls Bay,New Halden,Saltwick,Granite City,Lake Morrow,Ravensport,Sunhaven,Ironbridge,Fort Calloway,Redwater,Northgate,Silver Point,Marlow,Eastbrook,Kingsferry'.split(
    ',',
  );

/**
 * Sports without an entry, such as golf and tennis, have players without a team.
 */
const clubs: Record<string, string[]> = {
  Baseball: ['Herons', 'Anchors', 'Copperheads', 'Millers', 'Foxes', 'Lanterns'],
  Basketball: ['Comets', 'Stags', 'Monarchs', 'Vipers', 'Tides', 'Summits'],
  Football: ['Ramparts', 'Bison', 'Ironclads', 'Thunder', 'Marshals', 'Wolverhawks'],
  Soccer: ['Rovers', 'Athletic', 'United', 'Wanderers', 'City FC', 'Albion'],
  Hockey: ['Icebreakers', 'Lynx', 'Polars', 'Northmen', 'Blades', 'Frost'],
  Racing: ['Apex Racing', 'Meridian Motors', 'Blue Arrow', 'Torque Works'],
};

const firstNames =
  'Marlo,Dexter,Ansel,Cyrus,Wendell,Lorne,Tobias,Rafe,Emeric,Jonah,Silas,Kellan,Bastian,Orrin,Leif,Dario,Niko,Percy,Amos,Quill,Ines,Talia,Maren,Odette,Thea,Livia,Greta,Zadie,Petra,Juno'.split(
    ',',
  );
const lastNames =
  'Vance-Ortega,Hollowell,Brandtner,Okonjo,Pellerin,Stavros,Wexcombe,Delacort,Quimby,Rourkeley,Farnsby,Ashgrove,Tennant-Rey,Lindqvarn,Moreaux,Castellane,Umber,Drayton-Lee,Halvorsten,Kirabo,Novarro,Pike-Sorel,Ravenna,Sundquill,Thackerby,Valdorra,Winterbourne,Yarrowby,Zelinka-Poe,Corriveaux'.split(
    ',',
  );

const creatures =
  'Voltusk,Embermoth,Pebblit,Glimmerfin,Thornwyrm,Nimbuck,Frostpaw,Cindrake,Mossling,Tidalynx,Sparrowt,Gloomole,Aurorant,Boulderoo,Zephyrine,Lumipard'.split(
    ',',
  );
/**
 * The keys are the sub-categories under which these heroes are looked up.
 */
const heroes: Record<string, string[]> = {
  Marvel:
    'Captain Meridian,The Copper Wasp,Nightglass,Doctor Parallax,Silver Heron,Ironvine,The Red Tempest,Quasar Kid,Lady Vortex,Stormwright'.split(
      ',',
    ),
  DC: 'The Midnight Owl,Starwarden,Captain Comet-Heart,The Emerald Fox,Ghostlight,Amazonia Prime,The Tidewalker,Clockwork Jack,Nova Sentinel,The Grey Falcon'.split(
    ',',
  ),
};
const stars =
  'The Velvet Static,Rosalind Fairmont,Moonlight Parade,Jasper Quell,The Paper Kites Revue,Starship Calliope,Neon Harbor,Detective Marrow'.split(
    ',',
  );
const moments =
  'First Ocean Flight 1921,Polar Station Logbook,Inauguration of Mayor Aldous Pym,Lunar Relay Mission,Great Exposition of 1904,Transcontinental Railway Opening'.split(
    ',',
  );

/** Everybody and everything in the catalogue, by its sub-category. */
export const subjects: Record<string, Subject[]> = {
  ...Object.fromEntries(
    [
      'Baseball',
      'Basketball',
      'Football',
      'Soccer',
      'Hockey',
      'Racing',
      'Boxing/MMA',
      'Golf',
      'Tennis',
    ].map((sport) => [sport, makePlayers(sport, 26)]),
  ),
  Pokemon: named(creatures, 1996),
  Marvel: named(heroes.Marvel ?? [], 1962),
  DC: named(heroes.DC ?? [], 1939),
  'Pop Culture/Entertainment': named(stars, 1955),
  History: named(moments, 1904),
};

/**
 * The generator is made from the name of the sport, so each sport has its own run of draws. Names
 * are drawn first and teams and years after them from the same generator, so a change to the count
 * or to the name lists shifts those too.
 */
function makePlayers(sport: string, count: number): Subject[] {
  const random = new Random(sport);
  const names = new Set<string>();
  // The set drops a name that is drawn twice, and the loop goes on until there are enough
  // different ones. 30 first and 30 last names give 900 pairs; a count above that would never be
  // reached.
  while (names.size < count) names.add(`${random.pick(firstNames)} ${random.pick(lastNames)}`);
  return [...names].map((name) => {
    const club = clubs[sport];
    // Racing teams stand by themselves, while other clubs get a city in front, as in 'Saltwick
    // Herons'.
    const team =
      club &&
      (sport === 'Racing' ? random.pick(club) : `${random.pick(cities)} ${random.pick(club)}`);
    return { name, since: random.whole(1948, 2023), ...(team ? { team } : {}) };
  });
}

/**
 * The order of the names sets their years, three apart: the third creature, Pebblit, gets 1996 + 2
 * * 3 = 2002.
 */
function named(names: string[], since: number): Subject[] {
  return names.map((name, index) => ({ name, since: since + index * 3 }));
}
