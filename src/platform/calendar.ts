export interface DeviceCalendar {
  id: string
  /** On a phone with several accounts it names the calendar's own, such as the employer's. */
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
    const writable = (await getCalendars(EntityTypes.EVENT)).filter((one) => one.allowsModifications)
    const calendars = writable.map(({ id, title, source }) => ({ id, title, account: source?.name }))
    const hasOneAccount = new Set(calendars.map(({ account }) => account)).size < 2
    // "Calendar" alone may be the one that colleagues read.
    return calendars.map(({ id, title, account }) => ({
      id,
      title: hasOneAccount || !account || account === title ? title : `${title} (${account})`,
    }))
  },

  async addEvent(calendarId, event) {
    const { ExpoCalendar } = await kit()
    await (await ExpoCalendar.get(calendarId)).createEvent(event)
  },
}
