export default function WellbeingHelpScreen() {
  return null
}
