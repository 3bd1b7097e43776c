import { Placeholder } from '../Placeholder'

export default function DistanceByHandScreen() {
  return <Placeholder name="DistanceByHandScreen" />
}
