import { Placeholder } from '../Placeholder'

export default function OtherPlayerProfileScreen() {
  return <Placeholder name="OtherPlayerProfileScreen" />
}
