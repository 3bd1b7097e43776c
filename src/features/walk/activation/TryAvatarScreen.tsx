import { Placeholder } from '../Placeholder'

export default function TryAvatarScreen() {
  return <Placeholder name="TryAvatarScreen" />
}
