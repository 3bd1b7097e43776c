import { answer } from '../http'
import type { Area } from '../world'
import { frMembers } from './members'

// All sample members live in one district, and work in another.
const HOMES = { lat: 45.7489, lng: 4.8421 }
const OFFICE = { address: '40 rue de Bonnel, 69003 Lyon', geoloc: { lat: 45.7606, lng: 4.8502 } }

/** Where a member lives and works. */
export const frGeolocate: Area = (world) => {
  const members = world.state(frMembers)
  world.api.get('/users/:userId/geolocate', (c) => {
    const { user, employer } = members.self(c)
    const { address } = user
    return answer({
      user: address && { address: `${address.street}, ${address.postalCode} ${address.city}`, geoloc: HOMES },
      company: employer ? OFFICE : null,
    })
  })
}
