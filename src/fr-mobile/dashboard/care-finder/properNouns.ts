const PARTICLES = ['de', 'des', 'd', 'du', 'le', 'la', 'les']

export const capitalizePiece = (piece: string) => piece.charAt(0).toUpperCase() + piece.slice(1).toLowerCase()

/** The registers drop apostrophes and often write in capitals. A particle stays small only if it came so. */
export const capitalizeProperNoun = (text: string | null | undefined) =>
  (text ?? '')
    .split(' ')
    .map((word) => (PARTICLES.includes(word) ? word : word.split('-').map(capitalizePiece).join('-')))
    .join(' ')
    .replace(/\s+d\s(\w+)/, " d'$1")
