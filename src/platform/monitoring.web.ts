import type { Monitoring, Scrub } from './monitoring'
import { tellLocalServer } from './tellLocalServer'

let requests: PerformanceObserver | undefined

function watchRequests(scrub: Scrub) {
  requests?.disconnect()
  requests = new PerformanceObserver((list) => {
    for (const { name, initiatorType, duration } of list.getEntries() as PerformanceResourceTiming[]) {
      const isRequest = initiatorType === 'fetch' || initiatorType === 'xmlhttprequest'
      if (!isRequest || !name.startsWith(`${location.origin}/api/`)) continue
      tellLocalServer('datadog', 'resource', { url: scrub(name), duration: Math.round(duration) })
    }
  })
  requests.observe({ type: 'resource' })
}

export const monitoring: Monitoring = {
  async start({ sessionSampleRate, attributes, scrub }) {
    tellLocalServer('datadog', 'start', { sessionSampleRate, attributes })
    watchRequests(scrub)
    return true
  },
  log: (level, message, context) => tellLocalServer('datadog', 'log', { level, message, context }),
  setUser: (id) => tellLocalServer('datadog', 'user', { id }),
  setView: (name) => tellLocalServer('datadog', 'view', { name }),
}
