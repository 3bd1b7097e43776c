/** A drawing for each picture of the editors', as SVG. */
export function drawing(name: string): string | undefined {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 720 480"><rect width="720" height="480" fill="#d6dbff"/><text x="360" y="240" font-size="40" text-anchor="middle">${name.replace(/\W/g, ' ')}</text></svg>`
}
