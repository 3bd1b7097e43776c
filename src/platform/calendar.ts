export interface DeviceCalendar {
  id: string
  title: string
}

export interface CalendarEvent {
  title: string
  startDate: Date
  endDate: Date
  /** Only iOS keeps it: put what matters into the notes too. */
  url?: string
  location?: string
  notes?: string
}

export interface Calendar {
  /** Asks when the system still allows it, and tells whether the app may use the calendars. */
  requestPermission(): Promise<boolean>
  /** Those that an event can be added to. */
  listWritable(): Promise<DeviceCalendar[]>
  addEvent(calendarId: string, event: CalendarEvent): Promise<void>
}

const kit = () => import('expo-calendar')

export const calendar: Calendar = {
  requestPermission: async () => (await (await kit()).requestCalendarPermissions()).granted,

  async listWritable() {
    const { getCalendars, EntityTypes } = await kit()
    const all = await getCalendars(EntityTypes.EVENT)
    return all
      .filter(({ allowsModifications }) => allowsModifications)
      .map(({ id, title }) => ({ id, title }))
  },

  async addEvent(calendarId, event) {
    const { ExpoCalendar } = await kit()
    await (await ExpoCalendar.get(calendarId)).createEvent(event)
  },
}
