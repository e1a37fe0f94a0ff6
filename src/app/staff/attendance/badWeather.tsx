export function BadWeatherTab() {
  return null;
}
