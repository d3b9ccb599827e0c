export interface Expert {
  name: string;
  role?: string;
  /** On the network where people share pictures. */
  handle?: string;
  /** The portrait's kind of file, if it isn't "jpg". */
  file?: 'jpg' | 'jpeg';
  biography: string;
}

export const head: Expert = {
  name: 'Odile Marchbanks',
  role: 'Head of Consignments',
  handle: 'odile.collects',
  biography:
    'Odile leads the team that looks after our consignors, from the first picture that somebody sends us to the day on which the proceeds arrive. She has worked with collectibles for more than twenty years. She began behind the counter of a card shop that belonged to her uncle, later wrote catalogs for an auction house, and built up the archive in which we compare the prices of past sales. Odile believes that the best result begins with an honest conversation about what a piece is, and what it is not. When she isn’t traveling to see a collection, she looks for the last three cards of a set from 1956 that her grandfather started. If you would like to sell something and do not know whom to ask, ask her: she reads every message herself, and she knows which of her colleagues will be as excited about your piece as you are.',
};

export const directors: Expert[] = [
  {
    name: 'Barnaby Thistlewood',
    role: 'Vintage Baseball Cards',
    handle: 'thistlewoodcards',
    biography:
      'Barnaby knows the cards that came with tobacco, candy, and gum better than most people know their own family. He can tell by the feel of the paper whether a corner has been trimmed, and he has found several cards that nobody had seen for half a century, one of them in a cookie jar. Before he came to us, he graded cards for nine years. He advises families who have inherited a collection and do not know where to begin, and he takes as much time for a shoebox as for a safe. Twice a year he travels through the Midwest with a table and a lamp and looks at whatever people bring him. Most of them go home with a good story, and some with an appointment for our next Elite Auction. Barnaby also answers questions about sets that have never been cataloged completely.',
  },
  {
    name: 'Imogen Vasquez-Hale',
    role: 'Basketball Cards',
    handle: 'imogen.hoops',
    biography:
      'Imogen played basketball in college and has collected rookie cards since she was eleven. Today she looks after modern basketball cards, in particular those with autographs and patches. She follows every draft and every playoff series, and she knows which week of the season is the right one for a card. Her consignors value that she tells them when it is better to wait. In her free time she coaches a team of ten-year-olds, who have to trade their cards fairly. Ask her about numbered parallels, about patches that do not match their player, and about the one card that she sold too early and has been looking for ever since. She answers the same day, except when there is a game.',
  },
  {
    name: 'Cornelius Okonjo',
    role: 'Football Cards and Memorabilia',
    file: 'jpeg',
    biography:
      'Cornelius has spent fifteen years with footballs, helmets, and the cards of quarterbacks. He started as a photographer at the edge of the field, which is why he is also the one who compares jerseys with pictures of a game. Some of these searches take him minutes and others take weeks, and he writes down every step, so that buyers can follow it. He helps consignors to decide whether a piece should be matched before a sale, and he is frank about it when that would not be worth the money. Among the pieces that he has matched are the helmet of a lineman who had forgotten that he ever gave it away, and a pair of shoes with two different sizes. Cornelius gives talks at collectors’ shows, and he is happy to look at a picture of your jersey before you send it.',
  },
  {
    name: 'Philippa Nightwater',
    role: 'Hockey and Soccer',
    handle: 'nightwater.pucks',
    biography:
      'Philippa grew up between an ice rink and a soccer field, and she has never been able to decide between them. She buys and sells for collectors on both sides of the ocean, speaks four languages, and knows what a sticker from an old album can be worth. She was the first to bring a complete set of goalkeepers’ masks to one of our auctions. If you have cards or shirts from another country, she is the right person to ask, also when it comes to customs and papers. Her consignors include two former captains, a referee, and a baker who kept stickers in a flour tin for forty years. She makes sure that such stories are told in the description, and that the flour is gone before the pictures are taken.',
  },
  {
    name: 'Ruben Ashgrove',
    role: 'Modern Cards and Sealed Boxes',
    handle: 'ashgrovebreaks',
    biography:
      'Ruben opens boxes for a living, and he sells those that are better left closed. He has followed the market for modern cards since people traded them in online forums, and he keeps an eye on print runs, checklists, and new grading standards. He knows how to tell an untouched box from one that has been sealed again, and he checks each one that we sell. Consignors with hundreds of cards like his way of sorting them: what should be graded, what should be sold as it is, and what should stay in the album. He sends a list with his reasons, so that nobody has to take his word for it. On the first Friday of every month he opens a box in front of a camera, together with its new owner, and explains what comes out of it.',
  },
  {
    name: 'Tabitha Greaves',
    role: 'Autographs',
    biography:
      'Tabitha studied handwriting before she turned to signatures on balls, bats, and photographs. She has looked at more than a hundred thousand of them, and she keeps examples from every period in the life of the great players, because nobody signs at seventy as they did at twenty. She works closely with the companies that authenticate our lots, and she asks them to look again when something does not seem right to her. She would rather leave out a piece than sell it with a doubt. Collectors send her pictures from all over the world, and she answers each of them, also with bad news. Her advice for beginners is to buy the pen as well as the name: a clear signature on a plain ball is almost always worth more than a famous one that nobody can read.',
  },
  {
    name: 'Lorcan Fairweather',
    role: 'Golf, Tennis, and Boxing',
    handle: 'lorcan.fairweather',
    file: 'jpeg',
    biography:
      'Lorcan takes care of the sports that do not fill the most albums but often have the best stories. He has sold gloves from title fights, the bag of a caddie with all its notes, and a racket that was thrown across a court in front of millions of people. He likes to visit consignors at home, to hear how a piece came into the family, and he writes these stories down, as they are often worth as much as the piece itself. Before he joined us, he was a curator in a museum of sports. There he learned how to store leather, wood, and cloth so that they outlive their owners, and he gladly passes that on. If you have a trophy in the attic, he would like to hear from you, even if somebody has used it as a vase.',
  },
  {
    name: 'Winifred Stonebridge',
    role: 'Private Collections',
    handle: 'stonebridge.w',
    biography:
      'Winifred helps people who want to part with a large collection, and those who have to. She makes a list of everything, has it appraised, and works out a plan that can run over a year or more, so that similar pieces do not compete with each other. She talks to attorneys and tax advisers, and she takes care of transport and insurance. Many of her consignors have become friends, and some of them come back as buyers, because a shelf that is empty does not stay empty for long. She has sold the collections of three generations of one family, and a library of scorecards that filled a barn. Winifred keeps what she learns about people and their possessions to herself, which is why they tell her so much.',
  },
];

export const specialists: [category: string, expert: Expert][] = [
  [
    'Pop Culture',
    {
      name: 'Jasper Moonfield',
      handle: 'moonfield.props',
      biography:
        'Jasper looks after everything that comes from films, games, and concerts. He has held a ray gun made of a kitchen tap, a guitar with the set list still taped to it, and the cartridge of a game of which only a few copies were ever made. He finds out which prop was really in front of the camera and which one only stood in a shop window, and he knows the collectors who care about the difference. He also advises on trading card games, of which he has played more than he would like to admit. He has built up a network of people who worked on sets and in workshops, and who remember what they made and how many of them. If you have something from a production, keep every piece of paper that came with it, he says: a parking permit has helped him more than one certificate.',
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
    },
  ],
  [
    'Vintage Memorabilia and Photography',
    {
      name: 'Augustin Pell',
      biography:
        'Augustin deals with what is older than color television: photographs, programs, pennants, tickets, and trophies. He dates a print by its paper and by the stamp on its back, and he has a library of old newspapers in which he looks up the games that they show. He is happy about every letter with a question, also when it is about a picture that is worth no more than its frame. His own collection consists of a single photograph of a bench on which the whole team has fallen asleep. Before he came to Velmor he looked after the archive of a newspaper, where he saved several thousand negatives from being thrown away. He advises museums and libraries, and he helps families to find out who the people in their pictures are.',
    },
  ],
];
