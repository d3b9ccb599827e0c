/*
 * Eight loops post searches to the house until three seconds are over, each sending its next one
 * after reading its last reply, and their shared count gives the rate.
 */
import type { Measure } from '../tools';

const words = ['rookie', 'signed', 'comic', 'jersey', 'patch', 'hero'];
const SECONDS = 3;

/** How many searches the local house answers while eight ask at a time. */
const searches: Measure = async ({ house }) => {
  const endsAt = performance.now() + SECONDS * 1000;
  let answered = 0;
  const ask = async () => {
    // Checked only before asking, so replies still under way at the deadline count too.
    while (performance.now() < endsAt) {
      // Follows the shared count of answers: the first eight requests all ask for 'rookie'.
      const keyword = words[answered % words.length];
      const reply = await fetch(`${house.origin}/api/lots_v2`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ search: { queryType: 'Search', keyword, size: 24 } }),
      });
      await reply.arrayBuffer();
      if (!reply.ok) throw new Error(`A search answered ${reply.status}`);
      answered++;
    }
  };
  await Promise.all(Array.from({ length: 8 }, ask));
  return [['lot searches a second', Math.round(answered / SECONDS).toLocaleString('en-US')]];
};

export default searches;
