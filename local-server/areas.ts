import { beAreas } from './be/areas'
import { caAreas } from './ca/areas'
import { esAreas } from './es/areas'
import { frAreas } from './fr/areas'
import type { Country } from './people'
import type { Area } from './world'

/** A country's areas answer only its own app, so two countries may have the same path. */
export const countryAreas: [Country, Area[]][] = [
  ['fr', frAreas],
  ['be', beAreas],
  ['es', esAreas],
  ['ca', caAreas],
]
