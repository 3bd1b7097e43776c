import type { Calendar } from './calendar'
import { calendarFile } from './calendarFile'
import { files } from './files'
import { keyValueStore } from './keyValueStore'
import { inPageLanguage } from './page.web'

/** With "refused" under this key, the page plays a phone whose owner has said no. */
const PERMISSION_KEY = 'browser:calendar'

const FILE_NAME = 'kivo.ics'
const TITLES = {
  en: 'Calendar file (.ics)',
  fr: 'Fichier d’agenda (.ics)',
  nl: 'Agendabestand (.ics)',
  es: 'Archivo de calendario (.ics)',
}

// A page reaches no calendar: it saves a file that each of them opens.
export const calendar: Calendar = {
  requestPermission: async () => keyValueStore.get(PERMISSION_KEY) !== 'refused',
  listWritable: async () => [{ id: 'file', title: inPageLanguage(TITLES) }],
  async addEvent(_calendarId, event) {
    const bytes = new TextEncoder().encode(calendarFile(event, crypto.randomUUID()))
    await files.share({ fileUri: await files.write('downloads', FILE_NAME, bytes), fileName: FILE_NAME })
  },
}
