import { createContext, use } from 'react'

export interface EmergencyNumber {
  /** As it is dialled. */
  number: string
  /** Who answers, and when to call them, in the member's language. */
  name: string
  description: string
}

/** What a country's "ClinicBooking" screen provides around its `<Stack />`. */
export interface BookingConfiguration {
  /** The country's own. They stand below Europe's 112. */
  emergencyNumbers: EmergencyNumber[]
}

export const BookingConfigurationContext = createContext<BookingConfiguration | null>(null)

export function useBookingConfiguration() {
  const configuration = use(BookingConfigurationContext)
  if (!configuration) throw new Error('The country app provides no booking configuration')
  return configuration
}
