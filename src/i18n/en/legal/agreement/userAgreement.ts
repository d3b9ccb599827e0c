import { conditionsOfSale } from './conditionsOfSale';
import { legalDisputes } from './legalDisputes';
import { copyrightContact, liability } from './liability';
import { usingVelmor } from './usingVelmor';

/** The user agreement. Each text is a piece of its page, in the order in which the keys count. */
export const userAgreement = {
  userAgreementKeys: {
    pageTitle: 'Velmor User Agreement',
    intro:
      'This User Agreement is a contract between you and Velmor, Inc. It says how you may use the site, the apps, and the services of Velmor, and what applies when you bid, buy, or sell here. By using them you accept it, together with the rules on the pages of our auctions and our User Privacy Notice. If you do not agree, please do not use Velmor. If you act for a company, you confirm that you may accept this agreement for it. Please keep a copy for your records. Words such as “we”, “us”, and “our” mean Velmor, Inc. and the companies of its group that take part in running Velmor, and a “lot” is anything that is offered here, alone or together with other things, in an auction or at a fixed price.',
    introAdvisementPart1:
      'Please note that this agreement decides how claims between you and us are resolved. It contains an agreement to arbitrate ',
    introAdvisementLink: '(see Section 12, Legal Disputes, under “Agreement to Arbitrate”)',
    introAdvisementPart2:
      ', which, with few exceptions, requires you and us to submit claims to binding and final arbitration on an individual basis, and not as a member of a class, unless you opt out.',
    ...usingVelmor,
    ...conditionsOfSale,
    ...copyrightContact,
    ...liability,
    ...legalDisputes,
  },
};
