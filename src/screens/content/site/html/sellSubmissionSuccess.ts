/*
 * Builds the fixed confirmation shown after a submission, with the logo above two centered lines.
 */
import { brandSign, brandWord } from '../../../../ui/icons/brandPaths';
import { page } from './markup';

/**
 * The word is drawn as an outline: its own fill="none" overrides the fill of the group, which
 * colors only the sign.
 */
const logo = `<svg viewBox="0 0 400 124" role="img" aria-label="Velmor" style="display:block;max-width:240px;margin:48px auto 0"><g fill="#191919"><path d="${brandSign}" transform="translate(22 27) scale(0.73)"/><path d="${brandWord}" fill="none" stroke="#191919" stroke-width="7" stroke-miterlimit="2" transform="translate(110 40)"/></g></svg>`;

/**
 * Inline styles center these two lines, because the shared classes do not.
 */
export const sellSubmissionSuccessHTML = page(
  logo,
  '<h1 class="title" style="text-align:center">Thank you!</h1>',
  '<p class="subtext" style="text-align:center;color:#6c6e6f">We received your submission. Please check your email for next steps.</p>',
);
