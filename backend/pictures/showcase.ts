/*
 * Draws the pieces of the private sales page from a fixed table of partial lots. The file name
 * selects an entry, defaults fill it up to something the shared lot drawing accepts, and the
 * result is set on a ground in the light colour of the palette for that name.
 */
import type { Lot } from '../core/lot';
import { drawThing } from './lotPicture';
import { paletteOf } from './palette';

/**
 * Fields as in a lot, but each may be left out; `isWide` chooses the ground and is absent rather
 * than false.
 */
interface Piece extends Partial<Lot> {
  isWide?: true;
}

/**
 * Shared base for graded cards. Fields written after the spread win, so `modern-rookie` has Beacon
 * in place of Arbor.
 */
const card: Piece = { item_type: 'Single Cards', grading_company: 'Arbor', set: 'Topflight' };

/** What the page of private sales shows, by the name of the file. None of it is in an auction. */
const pieces = new Map<string, Piece>(
  Object.entries({
    'championship-ticket': {
      item_type: 'Tickets and Passes',
      player: 'Championship Game',
      sport: 'Football',
      year: 1958,
      isWide: true,
    },
    'vintage-rookie': {
      ...card,
      player: 'Eamon Calloway',
      sport: 'Baseball',
      year: 1952,
      grade: '8',
    },
    'game-ball': { meta_title: 'Signed Ball', sport: 'Baseball', isWide: true },
    'first-issue': {
      item_type: 'Comics',
      player_subject: 'The Astral Warden',
      grading_company: 'TrueGrade',
      grade: '8.5',
      year: 1941,
      meta_title: 'The Astral Warden #1',
    },
    'sealed-boxes': {
      item_type: 'Cases/Boxes/Packs',
      sub_category: 'Basketball',
      season: '1986',
      isWide: true,
    },
    'worn-jersey': { meta_title: 'Jersey', player: 'Marlon Tidewell' },
    'modern-rookie': {
      ...card,
      player: 'Isaiah Brightwater',
      sport: 'Basketball',
      year: 2003,
      grading_company: 'Beacon',
      grade: '10',
    },
    'fight-gloves': { item_type: 'Game Used', isWide: true },
    'creature-card': {
      ...card,
      player_subject: 'Emberdrake',
      sub_category: 'Pokemon',
      set: 'First Edition',
      year: 1999,
      grade: '10',
    },
    'concert-poster': { item_type: 'Art', player_subject: 'Farewell 1970' },
    'hockey-rookie': {
      ...card,
      player: 'Anders Lindqvist',
      sport: 'Hockey',
      year: 1979,
      grading_company: 'TrueGrade',
      grade: '9',
    },
    'sealed-game': { item_type: 'Video Games', player_subject: 'Crystal Keep', year: 1985 },
  } satisfies Record<string, Piece>),
);

/**
 * Left, top, width and height of the viewBox. The wide one runs from x -120 to 520 and the high
 * one from 50 to 350, so both are centred on x 200.
 */
const GROUNDS = { wide: [-120, 50, 640, 400], high: [50, -20, 300, 480] } as const;

/** A piece of private sales in front of a light ground; nothing for an unknown file. */
export function drawShowcasePiece(path: string): string | undefined {
  // A path that does not match becomes an empty name, for which the table has no entry.
  const name = /^private-sales\/items\/([\w-]+)\.jpg$/.exec(path)?.[1] ?? '';
  const piece = pieces.get(name);
  if (!piece) return undefined;
  // The piece is spread last so that its own fields replace the defaults. The cast below switches
  // off the type check: a field that the drawing needs for a new piece must be given in the table
  // or here.
  const lot = { lot_id: name, item_type: '', meta_title: '', sub_category: '', tags: [], ...piece };
  const [x, y, width, height] = GROUNDS[piece.isWide ? 'wide' : 'high'];
  const drawing = drawThing(lot as unknown as Lot);
  // Others are drawn smaller to fit the narrow ground.
  const fitted = piece.isWide
    ? drawing
    : `<g transform="translate(200 250) scale(.76) translate(-200 -250)">${drawing}</g>`;
  // The ground starts at the viewBox's own corner, since that is not 0 0. A high piece is shrunk
  // about (200, 250), which makes a width of 400 into 304.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}"><path d="M${x} ${y}h${width}v${height}h-${width}Z" fill="${paletteOf(name).light}"/>${fitted}</svg>`;
}
