export default function KivoShopCartScreen() {
  return null
}
