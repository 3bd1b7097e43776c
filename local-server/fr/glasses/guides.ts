/*
 * Answers with a one-page guide to measuring the distance between the pupils, as a PDF drawn from
 * plain text when it is asked for.
 */
import { toPdf, type Paper } from '../../common/paper'
import { found } from '../../http'
import type { Area } from '../../world'

/**
 * The keys are the file names as they appear in the address, and they alone choose the language.
 * The two guides carry the same four steps, so a change to one belongs in the other.
 */
const guides: Record<string, Paper> = {
  'guide-mesure-ecart-interpupillaire.pdf': {
    kind: 'guide',
    title: 'Mesurer l’écart entre les pupilles',
    issuer: ['Les opticiens de Kivo'],
    facts: ['Il vous faut une règle, et cinq minutes.'],
    rows: [
      ['1. Placez-vous face à la personne, à 40 cm.'],
      ['2. Posez la règle sur l’arête de son nez.'],
      ['3. Alignez le zéro sur le centre de sa pupille droite.'],
      ['4. Lisez le nombre au centre de la pupille gauche.'],
    ],
    note: 'Chez un enfant, l’écart se situe souvent entre 45 et 58 mm.',
  },
  'pupillary-distance-measurement-guide.pdf': {
    kind: 'guide',
    title: 'Measuring between the pupils',
    issuer: ['Kivo’s opticians'],
    facts: ['You need a ruler, and five minutes.'],
    rows: [
      ['1. Sit in front of the person, 40 cm away.'],
      ['2. Lay the ruler on the bridge of their nose.'],
      ['3. Line up the zero with the middle of their right pupil.'],
      ['4. Read the number at the middle of the left pupil.'],
    ],
    note: 'A child’s distance often lies between 45 and 58 mm.',
    footer: 'Sample document',
  },
}

/** How a child’s glasses are measured at home. */
export const frMeasuringGuides: Area = (world) => {
  // An unknown name is refused before any drawing starts. The open origin header lets a page
  // served from elsewhere read the file in a browser.
  world.outside.get('/assets/fr-web/eyewear/guides/:file', async (c) =>
    c.body(await toPdf(found(guides[c.req.param('file')])), 200, {
      'Content-Type': 'application/pdf',
      'Access-Control-Allow-Origin': '*',
    }),
  )
}
