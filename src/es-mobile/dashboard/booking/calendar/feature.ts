import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  DoctorCalendarModal: { doctorId: string; activityId: string }
}

/** Visitors see the slots too, so these texts hold all that they read of a booking, with the selectors' words. */
export const doctorCalendar: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  when: 'always',
  routes: {
    DoctorCalendarModal: { load: () => import('./DoctorCalendarModalScreen'), as: 'sheet' },
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
