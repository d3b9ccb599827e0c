/** The place of announcements above the bars. There is none at present. */
export function AnnouncementBar() {
  return null;
}
