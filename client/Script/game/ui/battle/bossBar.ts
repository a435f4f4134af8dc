/** What a boss's bar shows of its health: the bar has many layers, one below the other. */
export interface BossBar {
  /** Full layers below the present one. */
  left: number;
  /** Of the present layer. */
  share: number;
  /** Colours of the present layer and of the one below: places in a cycle; -1 is none. */
  color: number;
  below: number;
}

export function bossBar(maxHp: number, hp: number, layers: number, colors: number): BossBar {
  const each = Math.max(1, Math.floor(maxHp / layers));
  const left = Math.floor(hp / each);
  return {
    left,
    share: (hp % each) / each,
    color: left % colors,
    below: left > colors ? (left - 1 + colors) % colors : left - 1,
  };
}
