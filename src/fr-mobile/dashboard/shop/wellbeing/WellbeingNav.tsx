export default function WellbeingNav() {
  return null
}
