/*
 * Checks how raw names become readable: capitals are toned down, a leading "LBM" or "laboratoire"
 * becomes "Labo" when more follows, and an empty name gives undefined.
 */
import { getHealthProfessionalDisplayName } from './professionalRules'

test.each([
  ['LBM DU PORT', 'Labo Du Port'],
  ['laboratoire du port', 'Labo du Port'],
  ['LABORATOIRE', 'Laboratoire'],
  ['GRAND LABORATOIRE CENTRAL', 'Grand Laboratoire Central'],
  ['jean-ÉRIC de luz', 'Jean-Éric de Luz'],
  ['centre d imagerie', "Centre d'Imagerie"],
  ['', undefined],
  [null, undefined],
])('%s is shown as %s', (name, shown) => {
  expect(getHealthProfessionalDisplayName({ name })).toBe(shown)
})
