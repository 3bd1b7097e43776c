import type { ProblemReports } from './problemReports'
import { tellLocalServer } from './tellLocalServer'

let isStarted = false

export const problemReports: ProblemReports = {
  async start({ userId, metadata }) {
    isStarted = true
    tellLocalServer('shake', 'start', { userId, metadata })
  },
  async stop() {
    if (isStarted) tellLocalServer('shake', 'stop')
    isStarted = false
  },
}
