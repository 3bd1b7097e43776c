import { query, url, type Id } from '../../core'

interface Place {
  address?: string | null
  geoloc?: { lat: number; lng: number } | null
}

const pointShape = { lat: 'number', lng: 'number' } as const
const placeShape = { 'address?': 'string', 'geoloc?': pointShape } as const

const toMapLocations = ({ user, company }: { user?: Place | null; company?: Place | null }) => ({
  homeAddress: user?.address ?? null,
  homeSearchCenter: user?.geoloc ?? null,
  workAddress: company?.address ?? null,
  workSearchCenter: company?.geoloc ?? null,
  address: user?.address ?? company?.address ?? null,
  searchCenter: user?.geoloc ?? company?.geoloc ?? null,
})

export type MapLocations = ReturnType<typeof toMapLocations>

export const useMapLocationsQuery = query((userId: Id) => ({
  key: ['useMapLocationsQuery', { userId }, 'mapLocationsQuery'],
  get: url<Parameters<typeof toMapLocations>[0]>`/users/${userId}/geolocate`,
  shape: { 'user?': placeShape, 'company?': placeShape },
  pick: toMapLocations,
  pickedShape: {
    'homeAddress?': 'string',
    'homeSearchCenter?': pointShape,
    'workAddress?': 'string',
    'workSearchCenter?': pointShape,
    'address?': 'string',
    'searchCenter?': pointShape,
  },
}))
