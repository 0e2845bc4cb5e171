/*
 * Draws two guns into one PNG for looking at, each in five aims, with the calm row above the
 * firing one. A cell is 400 * 0.5 = 200 pixels wide, which makes the sheet 1000 by 800.
 */
import { Resvg } from "@resvg/resvg-js";
import { writeFileSync } from "node:fs";
import { popcornGun } from "/work/main/content/art/characters/guns/popcornGun";
import { sodaGun } from "/work/main/content/art/characters/guns/sodaGun";
let s="",y=0;const k=.5,W=400*k;
for(const g of [popcornGun,sodaGun]){let x=0;for(const aim of ["down","downRight","right","upRight","up"] as const){s+=`<g transform="translate(${x+W/2} ${y+W*.92}) scale(${k})">${g.draw({recoil:0,mood:"calm"},aim)}</g>`;s+=`<g transform="translate(${x+W/2} ${y+W*1.92}) scale(${k})">${g.draw({recoil:1,mood:"fire"},aim)}</g>`;x+=W}y+=2*W}
writeFileSync("/tmp/art/gun.png",new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" width="${5*W}" height="${y}"><rect width="100%" height="100%" fill="#A7B4C6"/>${s}</svg>`).render().asPng());
