import { Placeholder } from '../Placeholder'

export default function JoiningGuidedInviteScreen() {
  return <Placeholder name="JoiningGuidedInviteScreen" />
}
