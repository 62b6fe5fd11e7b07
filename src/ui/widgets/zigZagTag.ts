export const TAG_WIDTH = 46;
export const TAG_HEIGHT = 37;

/** Round corners at the left, three notches at the right, and room for the shadow. */
export const TAG =
  'M7 1H39.2L33.7 6.47L39.2 11.93L33.7 17.4L39.2 22.87L33.7 28.33L39.2 33.8H7a5 5 0 0 1-5-5V6a5 5 0 0 1 5-5Z';
