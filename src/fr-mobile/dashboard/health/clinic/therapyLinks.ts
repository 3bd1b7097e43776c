import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'
import { memberLink } from '../../../links/memberLink'
import type { FrRoutes } from '../../../typed'

const THERAPIST_PROFILE_LINK_ROOT = '/therapist'

const therapy = { sessionType: 'therapy' } satisfies FrRoutes['BookingEntrypoint']

// The two links to therapists aren't kept across a sign-in.
export const therapyLinks: DeeplinkHandlerEntry[] = [
  {
    name: 'therapistListLink',
    path: '/therapists',
    open: ({ loggedIn, navigate }) => (loggedIn ? navigate('BookingEntrypoint', therapy) : navigate('Login')),
  },
  {
    name: 'therapistProfileLink',
    path: THERAPIST_PROFILE_LINK_ROOT,
    open({ loggedIn, navigate, query }) {
      const therapistId = query.get('therapistId')
      if (!loggedIn) navigate('Login')
      else if (therapistId) navigate('TherapistProfile', { therapistId })
      else navigate('BookingEntrypoint', therapy)
    },
  },
  memberLink('therapyOrientationLink', '/therapy/orientation', { name: 'OrientationDescription' }),
  memberLink('therapyUpcomingSessionLink', '/therapy/session', ({ query }) => ({
    name: 'UpcomingSessionResolution',
    params: { sessionId: query.get('session_id') ?? '' },
  })),
]
