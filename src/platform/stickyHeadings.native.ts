export const stickyHeadings = {};
