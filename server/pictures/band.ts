/** A golden band; the app writes a sale's text and deadline itself. */
export const drawBand = (width: number, height: number) => `
  <svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <linearGradient id="gold"><stop stop-color="#A37A52"/><stop offset=".5" stop-color="#DFBC99"/><stop offset="1" stop-color="#A37A52"/></linearGradient>
    <rect width="100%" height="100%" fill="url(#gold)"/>
    <g fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="${height / 40}">
      <circle cx="${width - height * 0.75}" cy="50%" r="${height * 0.3}"/>
      <circle cx="${width - height * 0.4}" cy="50%" r="${height * 0.3}"/>
    </g>
  </svg>`;
