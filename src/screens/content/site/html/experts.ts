/**
 * Holds the profiles of the people who look after sales as plain data, without any logic. One
 * shape serves three exports: a single head, a list of directors, and a list that pairs a category
 * with its specialist. Name, biography and advice are required, so the type checker rejects a
 * profile without them; role, handle and file are simply left out where there is nothing to say,
 * and whoever reads a profile has to cope with undefined. A missing file stands for the usual
 * "jpg", so it's set only for portraits with the longer ending. The order of the arrays is the
 * order in which a loop meets the people.
 */
export interface Expert {
  name: string;
  role?: string;
  /** On the network where people share pictures. */
  handle?: string;
  /** The portrait's kind of file, if it isn't "jpg". */
  file?: 'jpg' | 'jpeg';
  /**
   * One paragraph of plain text in the third person, without markup or line breaks, unlike the
   * answers on buying, which are HTML. The texts use typographic apostrophes throughout; a
   * straight one would end the single-quoted string in which they are written. What a seller
   * should photograph, pack or leave alone belongs mainly in the advice, so the two texts can be
   * read apart from each other. Some biographies refer to the sales by name, such as Elite
   * Auction, so a renamed sale has to be changed here as well.
   */
  biography: string;
  /** For people who have something to sell. */
  advice: string;
}

/**
 * Stands on its own and isn't repeated in the two lists below, so code that loops over the
 * directors or the specialists won't meet this profile and has to take it separately. A copy added
 * to a list would make it appear twice wherever both are shown. No file is given, which means a
 * portrait that ends in "jpg". The advice promises things about the work of the whole team, such
 * as the three parts of a first answer and the call before a first lot closes, so it has to be
 * kept in step with how the team really works.
 */
export const head: Expert = {
  name: 'Odile Marchbanks',
  role: 'Head of Consignments',
  handle: 'odile.collects',
  biography:
    'Odile leads the team that looks after our consignors, from the first picture that somebody sends us to the day on which the proceeds arrive. She has worked with collectibles for more than twenty years. She began behind the counter of a card shop that belonged to her uncle, later wrote catalogs for an auction house, and built up the archive in which we compare the prices of past sales. Odile believes that the best result begins with an honest conversation about what a piece is, and what it is not. When she isn’t traveling to see a collection, she looks for the last three cards of a set from 1956 that her grandfather started. If you would like to sell something and do not know whom to ask, ask her: she reads every message herself, and she knows which of her colleagues will be as excited about your piece as you are.',
  advice:
    'Every first answer from her team contains three things: what we believe you have, what similar pieces have brought lately, and which of our sales would suit yours. If the honest answer is that a piece is worth more to your family than to anybody else, it says that, too. For a first look she needs a picture of the front, one of the back, and a few words about how the piece came to you. You do not have to know its name or its year. Together with the directors she decides what goes into an Elite Auction, and on the morning after they go through the results lot by lot, in order to learn where an estimate was wrong. If you disagree with an estimate, ask her for the sales on which it rests. She also calls everybody who sells with us for the first time before their first lot closes, and explains why the price may hardly move for days and then double in the last quarter of an hour.',
};

/**
 * Eight profiles, each with a role, which is the one field that says what a director looks after,
 * since this list has no separate category. The type leaves the role optional, so a new entry
 * without one would compile and show nobody's field of work. The entries for football and for
 * autographs have no handle, so a link to a profile may be built only after checking that it's
 * there. Football and golf set the file to "jpeg"; without it their portraits would be looked for
 * under the usual ending. The annotation on the array makes the compiler reject any other ending.
 */
export const directors: Expert[] = [
  {
    name: 'Barnaby Thistlewood',
    role: 'Vintage Baseball Cards',
    handle: 'thistlewoodcards',
    biography:
      'Barnaby knows the cards that came with tobacco, candy, and gum better than most people know their own family. He can tell by the feel of the paper whether a corner has been trimmed, and he has found several cards that nobody had seen for half a century, one of them in a cookie jar. Before he came to us, he graded cards for nine years. He advises families who have inherited a collection and do not know where to begin, and he takes as much time for a shoebox as for a safe. Twice a year he travels through the Midwest with a table and a lamp and looks at whatever people bring him. Most of them go home with a good story, and some with an appointment for our next Elite Auction. Barnaby also answers questions about sets that have never been cataloged completely.',
    advice:
      'If you would like to know what your old cards are, lay them out in rows by daylight and photograph both sides. The back matters as much as the front: the same picture can be worth twenty times more with a rare advertisement behind it. Please do not clean the cards, do not press them flat, and leave them in the album if somebody has glued them in, because a restorer can free them with less harm than a kitchen knife. Barnaby checks the size of every card to a fraction of a millimeter and looks at its edges under a strong lens, since a fresh cut is brighter than paper that has been lying in a drawer for a century. Sets of even quality he prefers to sell complete. If a few cards stand out from the rest, he offers those on their own, and tells you beforehand what he expects from either way.',
  },
  {
    name: 'Imogen Vasquez-Hale',
    role: 'Basketball Cards',
    handle: 'imogen.hoops',
    biography:
      'Imogen played basketball in college and has collected rookie cards since she was eleven. Today she looks after modern basketball cards, in particular those with autographs and patches. She follows every draft and every playoff series, and she knows which week of the season is the right one for a card. Her consignors value that she tells them when it is better to wait. In her free time she coaches a team of ten-year-olds, who have to trade their cards fairly. Ask her about numbered parallels, about patches that do not match their player, and about the one card that she sold too early and has been looking for ever since. She answers the same day, except when there is a game.',
    advice:
      'For cards with a patch, she looks first at the stitches and the number of colors, and then at the wording on the back, which says whether the cloth was worn in a game, worn for a photograph, or not worn at all. Buyers read that line, so it stands in every description that she writes. She is careful with cards that have just come out of a pack: fingerprints on a shiny surface cost a grade, and a card that has been pushed into a tight sleeve can lose a corner. Put it into a soft sleeve first and then into a firm holder, with the opening closed by a strip of tape that has a folded end. If you have several copies of one rookie card, she will spread them over a few Weekly Auctions, because two of them in the same week only bid against each other.',
  },
  {
    name: 'Cornelius Okonjo',
    role: 'Football Cards and Memorabilia',
    file: 'jpeg',
    biography:
      'Cornelius has spent fifteen years with footballs, helmets, and the cards of quarterbacks. He started as a photographer at the edge of the field, which is why he is also the one who compares jerseys with pictures of a game. Some of these searches take him minutes and others take weeks, and he writes down every step, so that buyers can follow it. He helps consignors to decide whether a piece should be matched before a sale, and he is frank about it when that would not be worth the money. Among the pieces that he has matched are the helmet of a lineman who had forgotten that he ever gave it away, and a pair of shoes with two different sizes. Cornelius gives talks at collectors’ shows, and he is happy to look at a picture of your jersey before you send it.',
    advice:
      'For a match he needs sharp pictures of everything that cannot be the same on two jerseys: repairs, stains, the position of the numbers, the way in which a stripe meets a seam. If you know the season, or even better the game, say so, and tell him how you know. A jersey that has been washed since can often still be matched, but please do not wash it now. For helmets he asks for a picture of the inside, because padding, stickers, and screws tell the year more reliably than the paint. With cards of quarterbacks he looks at the calendar: they sell best between the first game and the play-offs, and a player who is injured in October is better kept until the next summer. He writes his descriptions so that a buyer who has never held the piece knows where it is worn, where it has been mended, and what has not been proven.',
  },
  {
    name: 'Philippa Nightwater',
    role: 'Hockey and Soccer',
    handle: 'nightwater.pucks',
    biography:
      'Philippa grew up between an ice rink and a soccer field, and she has never been able to decide between them. She buys and sells for collectors on both sides of the ocean, speaks four languages, and knows what a sticker from an old album can be worth. She was the first to bring a complete set of goalkeepers’ masks to one of our auctions. If you have cards or shirts from another country, she is the right person to ask, also when it comes to customs and papers. Her consignors include two former captains, a referee, and a baker who kept stickers in a flour tin for forty years. She makes sure that such stories are told in the description, and that the flour is gone before the pictures are taken.',
    advice:
      'With stickers, the first question is whether the back is still whole. One that has never been glued in is rare, and one that has been torn out of an album is often worth less than the album would have been. So leave full albums as they are, and send her a picture of every double page. Match-worn shirts differ from those in the shops in the size of the badge, the label at the collar, and the way in which the name has been put on, and she can usually tell from three pictures. If a shirt was exchanged after the game, a photograph of that moment is the best certificate there is. Hockey cards from the north of the border were often printed in smaller numbers than their twins, with text in two languages on the back. She takes care of the papers when a piece crosses a border, and she will tell you before the sale which duties a buyer abroad has to expect.',
  },
  {
    name: 'Ruben Ashgrove',
    role: 'Modern Cards and Sealed Boxes',
    handle: 'ashgrovebreaks',
    biography:
      'Ruben opens boxes for a living, and he sells those that are better left closed. He has followed the market for modern cards since people traded them in online forums, and he keeps an eye on print runs, checklists, and new grading standards. He knows how to tell an untouched box from one that has been sealed again, and he checks each one that we sell. Consignors with hundreds of cards like his way of sorting them: what should be graded, what should be sold as it is, and what should stay in the album. He sends a list with his reasons, so that nobody has to take his word for it. On the first Friday of every month he opens a box in front of a camera, together with its new owner, and explains what comes out of it.',
    advice:
      'For an untouched box, send him pictures of all six sides and of the seams of the wrapping, and tell him where it was bought. Keep it away from the sun and from heating, since film shrinks and then tears at the corners, and do not stack anything on top of it. A receipt from that time is worth keeping, even if it is faded. With single cards he works from a simple rule: grading pays if the card would be worth at least three times the fee in the grade that he expects, and not in the one that everybody hopes for. He looks at centering, corners, edges, and surface, in this order, and shows you in a picture what he has found. Cards below that limit he puts together by team or by player, because a good group finds a buyer sooner than thirty single cards for a few dollars each.',
  },
  {
    name: 'Tabitha Greaves',
    role: 'Autographs',
    biography:
      'Tabitha studied handwriting before she turned to signatures on balls, bats, and photographs. She has looked at more than a hundred thousand of them, and she keeps examples from every period in the life of the great players, because nobody signs at seventy as they did at twenty. She works closely with the companies that authenticate our lots, and she asks them to look again when something does not seem right to her. She would rather leave out a piece than sell it with a doubt. Collectors send her pictures from all over the world, and she answers each of them, also with bad news. Her advice for beginners is to buy the pen as well as the name: a clear signature on a plain ball is almost always worth more than a famous one that nobody can read.',
    advice:
      'If you would like her opinion, photograph the signature straight from the front, without a flash, and once more from the side, so that she can see whether the ink lies on the surface or has sunk in. A printed signature has no beginning and no end, and one made by a machine has the same pressure everywhere. It helps to know where and when it was given; a ticket, a letter, or a picture of the moment makes her work much easier. She never goes over a faded signature and asks you not to do it either. Keep signed balls in the dark, with the signature turned away from the window, and do not wrap them in plastic that smells. When several players have signed the same piece, she lists every name that she can read and counts those that she cannot, so that nobody pays for a team and receives half of one.',
  },
  {
    name: 'Lorcan Fairweather',
    role: 'Golf, Tennis, and Boxing',
    handle: 'lorcan.fairweather',
    file: 'jpeg',
    biography:
      'Lorcan takes care of the sports that do not fill the most albums but often have the best stories. He has sold gloves from title fights, the bag of a caddie with all its notes, and a racket that was thrown across a court in front of millions of people. He likes to visit consignors at home, to hear how a piece came into the family, and he writes these stories down, as they are often worth as much as the piece itself. Before he joined us, he was a curator in a museum of sports. There he learned how to store leather, wood, and cloth so that they outlive their owners, and he gladly passes that on. If you have a trophy in the attic, he would like to hear from you, even if somebody has used it as a vase.',
    advice:
      'Gloves, shoes, and rackets are hard to tell from those in a shop, so he begins with what only the owner could know: a grip that was wound the wrong way round, a weight glued under the frame, initials on the tongue of a shoe. Letters from trainers, caddies, and drivers are worth more than their writers think, above all when they were written at the time. For trophies he needs the size, the weight, and every engraving, also the small stamps on the bottom that name the maker. Please do not polish silver before he has seen it. Cards of these sports were often given away with other goods, and whole sheets of them turn up in old shops and kitchens. Most of his lots suit a Weekly Auction. If a piece belongs to one famous day, he keeps it for the Elite Auction that lies closest to its anniversary.',
  },
  {
    name: 'Winifred Stonebridge',
    role: 'Private Collections',
    handle: 'stonebridge.w',
    biography:
      'Winifred helps people who want to part with a large collection, and those who have to. She makes a list of everything, has it appraised, and works out a plan that can run over a year or more, so that similar pieces do not compete with each other. She talks to attorneys and tax advisers, and she takes care of transport and insurance. Many of her consignors have become friends, and some of them come back as buyers, because a shelf that is empty does not stay empty for long. She has sold the collections of three generations of one family, and a library of scorecards that filled a barn. Winifred keeps what she learns about people and their possessions to herself, which is why they tell her so much.',
    advice:
      'The first visit costs nothing and usually takes an afternoon. She walks through the collection with you, takes pictures, and asks which pieces should stay in the family. Two weeks later you receive a list with an estimate for every piece or group, a proposal for what is sold when and in which way, and the sum that would remain after our commission. You can show it to whomever you like, and nothing happens until you have signed it. If heirs do not agree with each other, she sends the same list to all of them on the same day. Everything is counted twice, once when it leaves your house and once when it arrives here, and both lists are signed. For collections that nobody has looked after for years she has one request: please do not throw anything away before she has been there, not even the boxes.',
  },
];

/**
 * Pairs of category and profile, because here the category can't be taken from the role: two of
 * the three specialists have none, and for them the first element alone names the field. The
 * comics entry shows the other case, with "Comics" as the category and the broader "Comics and
 * Original Art" as the role, so neither may be derived from the other. An array of pairs keeps the
 * order as written and lets a category occur again for a second person, which keys of an object
 * would not. The last entry has no handle, and none sets a file, so all three portraits use the
 * usual ending.
 */
export const specialists: [category: string, expert: Expert][] = [
  [
    'Pop Culture',
    {
      name: 'Jasper Moonfield',
      handle: 'moonfield.props',
      biography:
        'Jasper looks after everything that comes from films, games, and concerts. He has held a ray gun made of a kitchen tap, a guitar with the set list still taped to it, and the cartridge of a game of which only a few copies were ever made. He finds out which prop was really in front of the camera and which one only stood in a shop window, and he knows the collectors who care about the difference. He also advises on trading card games, of which he has played more than he would like to admit. He has built up a network of people who worked on sets and in workshops, and who remember what they made and how many of them. If you have something from a production, keep every piece of paper that came with it, he says: a parking permit has helped him more than one certificate.',
      advice:
        'With props he looks for what the camera needed and a souvenir does not have: a hole for a wire, a side that was never painted, a number from the workshop on the inside. Then he goes through the film, picture by picture, until he finds a scratch that matches. For costumes, send him pictures of the labels and the seams, since many were let out for a second actor. Guitars and other instruments should come with their case and their strings, however old these are. For games he wants to know whether the seal is the original one; the direction of the seam and a small tear strip usually answer that. Posters are best sent rolled and never folded again, even if they have old folds. If a studio has lent a piece and never asked for it back, he will find out first whether it may be sold.',
    },
  ],
  [
    'Comics',
    {
      name: 'Clementine Ravenscar',
      role: 'Comics and Original Art',
      handle: 'ravenscar.comics',
      biography:
        'Clementine learned to read with comics, and she has never stopped. She knows the first appearance of almost every hero and villain, and she can tell from the staples whether a cover belongs to its book. In her years as a restorer she learned what can be repaired, and what should be left alone. She helps consignors to decide which issues should be pressed and graded, and she brings pages of original art to our auctions directly from the families of those who drew them. She is known for her patience with long boxes: she looks through every one of them to the last issue, since the best find of her career was in the wrong bag at the very end. New collectors can ask her for a list of ten issues to begin with.',
      advice:
        'If you have found a box of old comics, she asks you to do three things: wash and dry your hands, keep the order in which the books lie, and write down the titles and numbers. That list is enough for a first answer. Color on the edge of a page, a missing coupon, or a staple that has been replaced changes the price more than a crease on the cover, so she counts the pages of every book that goes into an auction. Pressing can take out a bend, but not a break in the color, and she recommends it only where it is likely to gain more than it costs. White pages come from a dark and dry place; a cellar is the worst one, and an attic is second. For original art she looks for the notes on the margin, which often name the issue, the page, and the person who added the ink.',
    },
  ],
  [
    'Vintage Memorabilia and Photography',
    {
      name: 'Augustin Pell',
      biography:
        'Augustin deals with what is older than color television: photographs, programs, pennants, tickets, and trophies. He dates a print by its paper and by the stamp on its back, and he has a library of old newspapers in which he looks up the games that they show. He is happy about every letter with a question, also when it is about a picture that is worth no more than its frame. His own collection consists of a single photograph of a bench on which the whole team has fallen asleep. Before he came to Velmor he looked after the archive of a newspaper, where he saved several thousand negatives from being thrown away. He advises museums and libraries, and he helps families to find out who the people in their pictures are.',
      advice:
        'A photograph that was made at the time of the picture is worth much more than a later print from the same negative, and the difference can be seen on the back: in the paper, in the stamp of the agency, and in the typed caption that was glued on for the printer. So he asks for a picture of both sides, and for the exact size. Pennants should be sent flat between two boards. Programs are more interesting when somebody has kept the score in them, as long as the score is right. Tickets tell him the most when they are complete, but a stub of a famous day is always welcome. If a frame is old, leave the picture in it, and do not try to remove a print that sticks to the glass. Among the things that he would love to find are pictures of teams that existed for one season only.',
    },
  ],
];
