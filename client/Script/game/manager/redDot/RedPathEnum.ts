/** Places outside battle that can carry a red dot, a group in each hundred. Screens are built with these numbers. */
export enum RedPathEnum {
  Root = 0,

  Root_Task = 100,
  Root_Task_daily = 101,
  Root_Task_story = 102,
  Root_Task_achieve = 103,

  Root_Mail = 200,
  Root_Mail_spare = 201,

  Root_Backpack = 300,

  Root_Shop = 400,
  Root_Shop_Regular = 401,
  Root_Shop_Shard = 402,
  Root_Shop_Monthly = 403,
  Root_Shop_Regular_equipBoxOne = 404,
  Root_Shop_Regular_equipBoxTen = 405,
  Root_Shop_Regular_planeBoxOne = 406,
  Root_Shop_Regular_planeBoxTen = 407,
  Root_Shop_Regular_itemFree = 408,

  Root_Equip = 500,
  Root_Equip_equip = 501,
  Root_Equip_plane = 502,
  Root_Equip_equip_cell1 = 503,
  Root_Equip_equip_cell2 = 504,
  Root_Equip_equip_cell3 = 505,
  Root_Equip_equip_cell4 = 506,
  Root_Equip_equip_cell5 = 507,
  Root_Equip_equip_newEquip = 508,
  Root_Equip_plane_newPlane = 509,

  Root_treasureBox = 600,
  Root_treasureBox_box = 601,
  Root_treasureBox_full = 602,

  Root_Check = 700,

  Root_Rank = 800,
  Root_Rank_power = 801,
  Root_Rank_main = 802,
}
