import { Placeholder } from '../Placeholder'

export default function DistanceByCameraScreen() {
  return <Placeholder name="DistanceByCameraScreen" />
}
