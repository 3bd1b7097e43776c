import { Placeholder } from '../Placeholder'

export default function DistanceDebugScreen() {
  return <Placeholder name="DistanceDebugScreen" />
}
