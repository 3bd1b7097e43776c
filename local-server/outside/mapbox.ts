/*
 * Searches a fixed list of places. A query is checked for its key and its shape, logged among the
 * outside calls, matched by country and words, and then sorted by distance from the given point
 * before the limit cuts it.
 */
import { z } from 'zod'
import type { Area } from '../world'
import { matchesWords, nearestFirst } from './matching'

const place = (country: string, name: string, where: string, lat: number, lng: number) => ({
  country,
  name,
  where,
  lat,
  lng,
})

const places = [
  place('fr', 'Bellecour', '69002 Lyon, France', 45.7578, 4.832),
  place('fr', 'Lyon', 'Rhône, France', 45.764, 4.8357),
  place('fr', 'Villeurbanne', 'Rhône, France', 45.7667, 4.8803),
  place('fr', 'Paris', 'France', 48.8566, 2.3522),
  place('es', 'Retiro', 'Madrid, España', 40.4113, -3.6768),
  place('es', 'Chamberí', 'Madrid, España', 40.4341, -3.7038),
  place('es', 'Valencia', 'España', 39.4699, -0.3763),
]

/**
 * Query values arrive as text, so `limit` is coerced to a number before its range is checked.
 */
const question = z.object({
  q: z.string().min(1).max(256),
  country: z.string(),
  language: z.string().length(2),
  proximity: z.string().regex(/^-?[\d.]+,-?[\d.]+$/),
  limit: z.coerce.number().min(1).max(10),
})

/** The place search. Its key is "local". */
export const mapbox: Area = (world) => {
  world.outside.get('/mapbox/search/geocode/v6/forward', (c) => {
    if (c.req.query('access_token') !== 'local')
      return c.json({ message: 'Not Authorized - Invalid Token' }, 401)
    const { data } = question.safeParse(c.req.query())
    if (!data) return c.json({ message: 'Invalid request' }, 422)
    world.outsideCalls.push({ service: 'mapbox', kind: 'forward', body: data })
    // Longitude comes first: `4.83,45.76` means lng 4.83 and lat 45.76.
    const [lng = 0, lat = 0] = data.proximity.split(',').map(Number)
    // `country` may list several codes, such as `fr,es`. Searching `lyon` in `fr` finds Bellecour
    // and Lyon, since the address counts as well.
    const found = places.filter(
      ({ country, name, where }) =>
        data.country.split(',').includes(country) && matchesWords(data.q, `${name} ${where}`),
    )
    const features = nearestFirst(found, { lat, lng }, (point) => point)
      .slice(0, data.limit)
      .map((one) => ({
        id: `place.${places.indexOf(one)}`,
        properties: {
          name: one.name,
          place_formatted: one.where,
          coordinates: { latitude: one.lat, longitude: one.lng },
        },
      }))
    return c.json({ features })
  })
}
