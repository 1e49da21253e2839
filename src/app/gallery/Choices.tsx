import { useTenantSwitch } from '@/components/tenantSwitcher';
import config from '@/config';
import { useFontScale, useReducedMotion } from '@/platform/display';
import { useTenantsListQuery } from '@/store';

type Props = { components: string[]; chosen: string; onChoose: (component: string) => void };

/** The gallery's controls: which component to show, and the simulated phone's settings. */
export function Choices({ components, chosen, onChoose }: Props) {
  const fontScale = useFontScale();
  const isStill = useReducedMotion();
  const { data: tenants = [{ id: config.TENANT, name: config.name }] } = useTenantsListQuery();
  const switchTo = useTenantSwitch();
  return (
    <form style={{ display: 'flex', flexWrap: 'wrap', gap: 16, padding: 16, font: '16px sans-serif' }}>
      <label>
        Onderdeel{' '}
        <select value={chosen} onChange={(event) => onChoose(event.target.value)}>
          <option value="">alle</option>
          {components.map((name) => (
            <option key={name}>{name}</option>
          ))}
        </select>
      </label>
      <label>
        Gemeente{' '}
        <select value={config.TENANT} onChange={(event) => switchTo(event.target.value)}>
          {tenants.map(({ id, name }) => (
            <option key={id} value={id}>
              {name}
            </option>
          ))}
        </select>
      </label>
      <label>
        Tekst{' '}
        <select value={fontScale} onChange={(event) => window.phone.setFontScale(Number(event.target.value))}>
          {[1, 1.3, 2, 3, 4].map((scale) => (
            <option key={scale} value={scale}>
              {scale * 100}%
            </option>
          ))}
        </select>
      </label>
      <label>
        <input
          type="checkbox"
          checked={isStill}
          onChange={(event) => window.phone.setReducedMotion(event.target.checked)}
        />{' '}
        Minder beweging
      </label>
    </form>
  );
}
