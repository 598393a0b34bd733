/**
 * Builds one SVG string for an evening scene, 900 units wide and as high as the caller asks. The
 * dusk gradient comes first, then small circles over the top 40% and large soft ones over the
 * bottom 40%, and last the two glasses, so that they stand in front. Nothing random goes in, so
 * the same height gives the same string.
 */
const width = 900;

/**
 * A glass is drawn around x = 0 and turned about the point (0, 150) at its foot, so a tilt moves
 * the rim while the foot stays at x. A positive tilt leans to the right.
 */
const glass = (x: number, tilt: number) => `
  <g transform="translate(${x} 0) rotate(${tilt} 0 150)">
    <path d="M-41-120h82c6 72-8 124-41 134c-33-10-47-62-41-134z" fill="#F3D9A4" fill-opacity=".9"/>
    <path d="M-36-170h72c16 110 4 172-36 184c-40-12-52-74-36-184zM0 14v128M-42 150q42-16 84 0z"
      fill="#fff" fill-opacity=".14" stroke="#FFF7E6" stroke-width="5" stroke-linejoin="round"/>
    <g fill="#fff" fill-opacity=".8"><circle cx="-14" cy="-80" r="4"/><circle cx="12" cy="-52" r="3"/><circle cx="-4" cy="-24" r="3"/></g>
  </g>`;

/** Scattered the same way every time. */
const scatter = (count: number, draw: (x: number, y: number, place: number) => string) =>
  Array.from({ length: count }, (_, place) => draw((place * 0.618) % 1, (place * 0.415 + 0.1) % 1, place)).join("");

/** The picture of a news: two glasses before the lights of a city at dusk. It has no words, so it needs no font. */
export const drawEvening = (height: number) => `
  <svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <linearGradient id="dusk" x2="0" y2="1">
      <stop stop-color="#2F3047"/><stop offset=".6" stop-color="#7C5B5E"/><stop offset="1" stop-color="#CF9E6D"/>
    </linearGradient>
    <radialGradient id="soft"><stop offset=".6" stop-color="#FFF3D6"/><stop offset="1" stop-color="#FFF3D6" stop-opacity="0"/></radialGradient>
    <rect width="100%" height="100%" fill="url(#dusk)"/>
    <g fill="#FFF7E6">
      ${scatter(26, (x, y, place) => `<circle cx="${x * width}" cy="${y * height * 0.4}" r="${1.5 + (place % 2)}" opacity=".7"/>`)}
      ${scatter(30, (x, y, place) => `<circle cx="${x * width}" cy="${height * (0.6 + y * 0.4)}" r="${22 + (place % 4) * 10}" opacity=".17" fill="url(#soft)"/>`)}
    </g>
    <g transform="translate(${width / 2} ${height * 0.54}) scale(${0.6 + height / 1100})">
      ${glass(-108, 13)}${glass(108, -13)}
      <path d="M0-200v-34M-30-194l-20-26M30-194l20-26" stroke="#F3D9A4" stroke-width="5" stroke-linecap="round"/>
    </g>
  </svg>`;
