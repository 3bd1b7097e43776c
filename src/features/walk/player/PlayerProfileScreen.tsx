import { Placeholder } from '../Placeholder'

export default function PlayerProfileScreen() {
  return <Placeholder name="PlayerProfileScreen" />
}
