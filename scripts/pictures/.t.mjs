/*
 * Prints the mean size in kB of sampled dish and cover pictures as WebP, with and without
 * sharpening at three qualities, to compare what the settings cost.
 */
import sharp from 'sharp'; import {readdirSync} from 'fs';
const fs=readdirSync('/tmp/m'); const pick=k=>fs.filter(f=>f.startsWith(k)).filter((_,i)=>i%(k=='cover'?3:12)==0);
for(const [n,sh] of [['sharp',.6],['none',0]]) for(const q of [80,74,68]) { const r={};
 for(const k of ['dish','cover']){const p=pick(k); let s=0; for(const f of p){let im=sharp('/tmp/m/'+f).removeAlpha().modulate({saturation:1.08}).linear(1.04,-2); if(sh) im=im.sharpen({sigma:sh}); s+=(await im.webp({quality:q,effort:5,smartSubsample:true}).toBuffer()).length;} r[k]=Math.round(s/p.length/1024);}
 console.log(n,q,r); }
