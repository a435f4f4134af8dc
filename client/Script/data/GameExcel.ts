/** Constants of the battle. */
export default {
  main: {
    backgroundMoveSpeed: 600,
    invinvibleHit: 0.2,
    shieldHit: 0.2,
    resurrectionInvincible: 4,
    goldAbsorbRadius: 1000,
    goldAbsorbSpeed: 1800,
    endlessMonsterUpHP1: 2000,
    endlessMonsterUpATK2: 2000,
    skllBuiltCool: 100,
    testLevel: 99001,
  },
  gameConfig: { sting: '', deBugMode: 0, deBugSave: 0, GameSpeed: 1 },
};
