/** Takes the place of React Native Web's own: see metro.config.js. */
export default function useHover() {}
