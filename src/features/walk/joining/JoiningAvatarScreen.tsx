import { Placeholder } from '../Placeholder'

export default function JoiningAvatarScreen() {
  return <Placeholder name="JoiningAvatarScreen" />
}
