import { convertObjectKeysToCamelCase, fitShape, type Shape } from '@/api-sdk/core'
import type { IconProps } from '@/design-system'
import { geocode } from '@/platform/placeSearch'
import type { Coordinates } from './coordinates'

/** A place to search around. */
export interface LocationSuggestion {
  id: string
  icon?: IconProps['visual']
  label: string
  subLabel?: string
  coordinates: Coordinates
  /** Found by the place search, now or earlier. */
  isSearchSuggestion?: boolean
}

export interface PlaceQuestion {
  searchText: string
  apiKey?: string
  countries: string[]
  language: string
  biasTowards: Coordinates
  maxResults?: number
}

interface Answer {
  features: {
    id: string
    properties: {
      name: string
      placeFormatted?: string
      coordinates: { latitude: number; longitude: number }
    }
  }[]
}

const answerShape: Shape<Answer> = {
  features: [
    {
      id: 'string',
      properties: {
        name: 'string',
        'placeFormatted?': 'string',
        coordinates: { latitude: 'number', longitude: 'number' },
      },
    },
  ],
}

export async function searchPlaces(question: PlaceQuestion): Promise<LocationSuggestion[]> {
  const { searchText, apiKey, countries, language, biasTowards, maxResults = 5 } = question
  const proximity = `${biasTowards.lng},${biasTowards.lat}`
  const answer = await geocode(
    { q: searchText, country: countries.join(), language, proximity, limit: String(maxResults) },
    apiKey,
  )
  const fit = fitShape<Answer>(convertObjectKeysToCamelCase(answer), answerShape)
  if (!fit.fits) throw new Error('The answer of the place search can’t be read')
  return fit.value.features.map(({ id, properties: { name, placeFormatted, coordinates } }) => ({
    id,
    label: name,
    subLabel: placeFormatted,
    coordinates: { lat: coordinates.latitude, lng: coordinates.longitude },
    isSearchSuggestion: true,
  }))
}
