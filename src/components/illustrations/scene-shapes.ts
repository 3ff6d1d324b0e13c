// What interiors are drawn of. Colours are named after what they paint.

/** Every scene has its floor line at 120 of 160; the walls go on past the edges, so that any cut of it is filled. */
export const room = (wall: string, floor = 'floor') =>
  `<rect x="-200" y="-200" width="720" height="520" fill="var(--${wall})"/>
  <rect x="-200" y="120" width="720" height="200" fill="var(--${floor})"/>`;

/** An arched window with the sun over two hills. */
export function archWindow({
  bottom,
  left,
  radius,
  top,
}: {
  bottom: number;
  left: number;
  radius: number;
  top: number;
}) {
  const right = left + radius * 2;
  const arch = `M${left} ${bottom}V${top}a${radius} ${radius} 0 0 1 ${radius * 2} 0V${bottom}z`;
  const id = `window-${left}`;
  return `<clipPath id="${id}"><path d="${arch}"/></clipPath>
  <g clip-path="url(#${id})">
    <path d="${arch}" fill="var(--sky)"/>
    <circle cx="${left + radius * 1.32}" cy="${top}" r="${radius * 0.3}" fill="var(--sun)"/>
    <ellipse cx="${left + radius * 0.4}" cy="${bottom + 6}" rx="${radius * 1.4}" ry="${radius * 0.84}" fill="var(--hill)"/>
    <ellipse cx="${right}" cy="${bottom + 8}" rx="${radius * 1.2}" ry="${radius * 0.68}" fill="var(--hill2)"/>
  </g>
  <path d="M${left - 4} ${bottom}H${right + 4}" stroke="var(--surfaceContainerLowest)" stroke-width="4" stroke-linecap="round"/>`;
}

/** A hanging lamp whose cone of light falls `reach` deep. */
export function lamp({ bottom, radius, reach, x }: { bottom: number; radius: number; reach: number; x: number }) {
  const top = radius - 3;
  const foot = top + reach * 0.3;
  return `<path d="M${x} -200V${bottom - radius}" stroke="var(--primary)" stroke-width="1.6"/>
  <path d="M${x - radius} ${bottom}a${radius} ${radius} 0 0 1 ${radius * 2} 0z" fill="var(--primary)"/>
  <path d="M${x - top} ${bottom}H${x + top}L${x + foot} ${bottom + reach}H${x - foot}z" fill="var(--glow)"/>`;
}

export const rug = (x: number, y: number, width: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.12}" fill="var(--rug)"/>`;

export const plant = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">
    <path d="M0-14C-4-30-18-34-22-32c0 10 8 20 22 20zM0-16C2-36 14-44 20-42c2 12-6 24-20 28zM0-14C-6-34-4-50 0-54c6 6 6 26 0 40z" fill="var(--leaf)"/>
    <path d="M-11-15h22l-3 15h-16z" fill="var(--secondary)"/>
  </g>`;

export const chair = (x: number, y: number, color: string, facing: 1 | -1 = 1) =>
  `<g transform="translate(${x} ${y}) scale(${facing} 1)">
    <path d="M-11-44q0-6 6-6t6 6l2 22h9q4 0 4 4v2h-27z" fill="var(--${color})"/>
    <path d="M-8-17L-11 0M12-17L15 0" stroke="var(--${color})" stroke-width="2.4" stroke-linecap="round"/>
  </g>`;

export const table = (left: number, top: number, width: number) =>
  `<rect x="${left}" y="${top}" width="${width}" height="7" rx="3.5" fill="var(--primary)"/>
  <path d="M${left + 18} ${top + 7}l-5 35M${left + width - 18} ${top + 7}l5 35" stroke="var(--primary)" stroke-width="3.4" stroke-linecap="round"/>`;
