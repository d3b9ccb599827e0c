/**
 * Maps names of pages and categories to a short English summary of each, as plain text without
 * placeholders, so an entry can be shown as it stands. The names must be matched letter by letter:
 * entertainmentMemorabiliaSubCategory has a capital C where baseballSubcategory has a small one,
 * so a name put together from a pattern can miss its entry. comics and comicsCategory are separate
 * entries, the first for buyers and sellers, the second for bidders. Several summaries promise
 * something about the service, such as weekly auctions, insured storage or storage without sales
 * tax, and have to change along with it.
 */
export const pageDescriptions = {
  about:
    'Velmor is a marketplace where collectors buy and sell trading cards, comics, and memorabilia. Learn how our auctions work and who stands behind them.',
  artLithosPostersAndMoreCategory:
    'Bid on original art, signed lithographs, and vintage posters at Velmor. New pieces from sports, film, and music come up for auction every week.',
  autographsCategory:
    'Find authenticated autographs of athletes, actors, and musicians at Velmor. Bid on signed balls, photographs, jerseys, and cards in our weekly auctions.',
  baseballSubcategory:
    'Shop baseball cards and memorabilia at Velmor, from tobacco-era rarities to modern rookies. Bid on graded cards, signed balls, and game-used bats.',
  basketballSubcategory:
    'Shop basketball cards and memorabilia at Velmor. Bid on graded rookie cards, signed balls, and game-worn jerseys of the greatest players of every era.',
  buy: 'Browse thousands of trading cards, comics, and pieces of memorabilia at Velmor. Bid in live auctions, or buy listings right away at a fixed price.',
  calendar:
    'See which Velmor auctions are live, which open soon, and when bidding ends. Plan ahead and never miss the card, comic, or jersey that your collection lacks.',
  coinsCategory:
    'Bid on rare coins at Velmor, from ancient silver to modern gold. Every coin is described with its grade and pictured from both sides before you bid.',
  comics:
    'Buy and sell graded comic books at Velmor. Key issues, first appearances, and complete runs come up in every auction, and our experts help you to sell yours.',
  comicsCategory:
    'Bid on comic books of every age at Velmor. Find first appearances, classic covers, and high-grade copies of the issues that made comic book history.',
  eliteAuctions:
    'Velmor Elite Auctions present the rarest cards, comics, and memorabilia a few times a year. Preview the lots, and place your bid on a piece of history.',
  entertainmentMemorabiliaSubCategory:
    'Bid on props, costumes, scripts, and signed photographs at Velmor. Own a piece of the films, shows, and concerts that you have never forgotten.',
  experienceCategory:
    'Bid on fan experiences at Velmor: meet your heroes, sit at the edge of the field, or play a round with a champion. A gift that no one else can give.',
  fixedPrice:
    'Buy cards, comics, and memorabilia on the Velmor Marketplace without waiting for an auction to end. Pay the listed price, or make the seller an offer.',
  footballSubcategory:
    'Shop football cards and memorabilia at Velmor. Bid on graded rookie cards, signed helmets, and game-worn jerseys of quarterbacks past and present.',
  fullTicketsAndStubsCategory:
    'Bid on full tickets and stubs at Velmor. Debuts, record games, and championship nights live on in the slips of paper that opened the gates to them.',
  gameUsedMemorabiliaCategory:
    'Bid on game-used memorabilia at Velmor. Jerseys, bats, balls, and shoes come with the letters of the experts who matched them to their games.',
  historicalCategory:
    'Bid on signed documents, photographs, and artifacts at Velmor. Presidents, pioneers, and inventors left them behind, and your collection can keep them.',
  hockeySubcategory:
    'Shop hockey cards and memorabilia at Velmor. Bid on graded rookie cards, signed pucks, and game-worn sweaters of the greatest legends of the ice.',
  home: 'Velmor is a marketplace for collectors. Bid on trading cards, comics, and memorabilia in weekly and elite auctions, or buy at a fixed price at any time.',
  marvelSubcategory:
    'Bid on Marvel comic books at Velmor. Find first appearances and key issues in every grade, from affordable reading copies to the finest known examples.',
  nftAndDigitalCollectiblesCategory:
    'Bid on digital collectibles at Velmor. Art, highlights, and cards that exist only once, recorded for good, join your collection without a shelf.',
  nonSportsCardsCategory:
    'Bid on non-sports cards at Velmor. Find sealed boxes, first editions, and graded cards of the games and series that you grew up with and still love.',
  popCultureCategory:
    'Bid on pop culture collectibles at Velmor. Toys, posters, records, and props bring back the films, songs, and games that shaped a generation.',
  sell: 'Sell your cards, comics, and memorabilia with Velmor. Send in one piece or a whole collection, and reach thousands of bidders in our weekly auctions.',
  soccerSubcategory:
    'Shop soccer cards and memorabilia at Velmor. Bid on graded stickers, signed boots, and match-worn shirts from the biggest clubs and tournaments.',
  sportsCardsCategory:
    'Bid on sports cards at Velmor. Vintage classics, modern rookies, and one-of-one parallels come up in every auction, graded and ready for your collection.',
  sportsMemorabiliaCategory:
    'Bid on sports memorabilia at Velmor. Signed, worn, and used pieces from every sport come with the letters of independent authentication companies.',
  vault:
    'Keep your collectibles in the vault: insured, guarded, and stored in the right climate. Buy at Velmor, store without sales tax, and sell again in a few taps.',
  videoGamesCategory:
    'Bid on sealed and graded video games at Velmor. Find first prints, rare variants, and the consoles that they were made for in our weekly auctions.',
  weeklyAuctions:
    'New cards, comics, and memorabilia every week: Velmor Weekly Auctions open with low starting bids and something for every collector and every budget.',
};
