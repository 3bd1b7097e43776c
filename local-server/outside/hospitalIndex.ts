/**
 * Turns a short table of hospitals into search records and names the fields that a search looks
 * through.
 */
const SITES = [
  ['Ziekenhuis De Linde', '2018', 'Antwerpen'],
  ['Clinique des Tilleuls', '1050', 'Bruxelles'],
  ['Ziekenhuis De Schelde', '2060', 'Antwerpen'],
  ['Kinderziekenhuis De Vlinder', '9000', 'Gent'],
  ['Ziekenhuis Dijledal', '3000', 'Leuven'],
  ['Hôpital des Deux Rives', '4000', 'Liège'],
  ['Clinique du Confluent', '5000', 'Namur'],
] as const

/**
 * Both ids follow from the position, `h1` with 71 up to `h7` with 77, so a row put in between
 * renumbers those after it.
 */
export const hospitals = SITES.map(([name, postalCode, city], index) => ({
  objectID: `h${index + 1}`,
  hopital_id: 71 + index,
  site_name: name,
  postal_code: postalCode,
  city,
}))

export const hospitalIndex = { records: hospitals, searchable: ['site_name', 'postal_code', 'city'] }
