import { serve } from '../../scripts/lib/serve'

/** Serves the web build on a free port, unless the journeys were pointed at a running server. */
export default async function startServer() {
  if (process.env.JOURNEY_ORIGIN) return undefined
  const { origin, close } = await serve(0, process.env.JOURNEY_BUILD)
  process.env.JOURNEY_ORIGIN = origin
  return close
}
