#version 330
#include air.glsl
in vec3 place;
in vec3 normal;
in vec3 hue;
in vec2 shine;
in vec4 air;

uniform sampler2D groundMap; // height of what stands around
uniform sampler2D lampMap;   // r: light, gb: where it comes from, a: light times height of the lamp
uniform vec3 eye;
uniform vec3 sun;        // direction to the sun or moon
uniform vec3 sunLight;   // what a surface is multiplied with in full sun ...
uniform vec3 shade;      // ... in the shade, facing up ...
uniform vec3 bounce;     // ... and in the shade, facing down
uniform vec3 lampLight;
uniform float sunShadows; // 0: the sun reaches everything
uniform vec4 groundArea; // xy: corner, zw: one by the size
uniform vec4 lampArea;
uniform vec3 shallowWater;
uniform vec3 deepWater;
uniform float rain;
uniform float time;

out vec4 picture;        // alpha: how much this point glows, read by the last pass

#if SHADOW_TAPS > 0
in vec3 sunPlace;
uniform sampler2D shadowMap;
uniform vec2 shadowSoftness;

float sunReaches(float around, float closed)
{
    // Taps walk outwards on a sunflower spiral (each turns by 137.5 degrees): few of them cover the round evenly.
    const mat2 turn = mat2(-0.7374, 0.6755, -0.6755, -0.7374);
    vec2 towards = vec2(1.0, 0.0);
    float open = 0.0, depth = sunPlace.z - 0.0012;
    for (int tap = 0; tap < SHADOW_TAPS; tap++)
    {
        open += step(depth, texture(shadowMap, sunPlace.xy + towards * shadowSoftness * ((float(tap) + 0.5) / float(SHADOW_TAPS))).r);
        towards = turn * towards;
    }
    // Beyond the map the sun reaches everything. Its edge is soft, for it moves on with the view.
    vec2 within = clamp(12.0 - abs(sunPlace.xy - 0.5) * 24.0, 0.0, 1.0);
    return mix(1.0, open / float(SHADOW_TAPS), within.x * within.y * sunShadows);
}
#else
uniform sampler2D feetMap; // how dark
uniform vec4 feetArea;

// Without shadows everybody stands on a soft blob, and things that stand for long darken the ground around them.
float sunReaches(float around, float closed)
{
    float blob = min(texture(feetMap, (place.xz - feetArea.xy) * feetArea.zw).r, 0.8);
    // It lies on the ground: not on whoever stands there, nor on what hangs in the air beside the land.
    float above = place.y - around;
    float ground = clamp(1.8 - above * 2.0, 0.0, 1.0) * clamp(above + 4.0, 0.0, 1.0) * clamp(around + 6.0, 0.0, 1.0);
    return 1.0 - sunShadows * ground * max(blob, min(closed * 2.0, 0.6));
}
#endif

#ifdef WATER
float random(vec2 cell) { return fract(sin(dot(cell, vec2(12.9898, 78.233))) * 43758.5453); }

// Rings that widen and fade, at most one in each cell of the water.
float rings(vec2 spot, float many)
{
    vec2 cell = floor(spot);
    float beat = time * 0.45 + random(cell) * 7.0, turn = floor(beat), age = beat - turn;
    if (random(cell + turn * 0.37) > many) return 0.0;
    vec2 centre = cell + 0.5 + 0.18 * (vec2(random(cell + turn), random(cell - turn)) - 0.5);
    float ring = abs(distance(spot, centre) - age * 0.38);
    return smoothstep(0.045, 0.01, ring) * (1.0 - age) * smoothstep(0.0, 0.1, age);
}

// Water is painted from deep to shallow to foam; the hour gives the first two.
vec3 water()
{
    // Still water, a fall, a puddle.
    bool falls = abs(shine.x + 2.0) < 0.5;
    float paint = (hue.r - 0.435) / 0.228;
    vec3 c = mix(mix(deepWater, shallowWater, clamp(paint, 0.0, 1.0)), vec3(0.957, 1.0, 0.984), clamp((paint - 1.0) / 1.29, 0.0, 1.0));
    float foam = 0.0;
    if (falls)
    {
        // Strands of foam, each with a pace of its own, pointed at both ends.
        vec2 across = normalize(vec2(normal.z, -normal.x) + vec2(0.0, 1e-4));
        float beside = dot(place.xz, across) * 4.5, strand = floor(beside);
        float run = place.y * (0.28 + 0.1 * random(vec2(strand, 3.0))) + time * (0.9 + 0.5 * random(vec2(strand, 1.0))) + random(vec2(strand, 2.0)) * 5.0;
        float along = fract(run) * 2.0 - 1.0;
        foam = 0.8 * smoothstep(0.0, 0.35, 0.9 - along * along - abs(fract(beside) * 2.0 - 1.0));
    }
#if WAVES > 0
    else
    {
        float drift = sin(place.x * 1.7 + time * 0.5) + sin(place.z * 2.1 - time * 0.4) + sin((place.x + place.z) * 1.2 + time * 0.3);
        foam = 0.10 * smoothstep(1.1, 2.2, drift) + 0.6 * rings(place.xz * 0.7, 0.25 + 0.75 * rain);
#if WAVES > 1
        // A second layer runs across the first, and foam laps at the shore.
        float across = sin(place.x * 2.9 - place.z * 1.1 - time * 0.7 + drift) + sin(place.z * 3.3 + place.x * 0.7 + time * 0.6);
        float lap = 0.16 * sin(time * 0.8 + (place.x - place.z) * 0.9) + 0.08 * sin(time * 1.3 + place.x * 2.7);
        foam += 0.13 * smoothstep(1.3, 1.9, across) + 0.4 * smoothstep(0.86 + lap, 0.98 + lap, paint) * smoothstep(1.3, 1.0, paint);
#endif
    }
#endif
    return mix(c, vec3(0.957, 1.0, 0.984), foam);
}
#endif

#ifdef FADES
flat in float away; // 0 whole, 1 dissolved
#endif

void main()
{
#ifdef FADES
    // Four points in a square, one after the other: the last pass makes mist of them.
    vec2 cell = mod(floor(gl_FragCoord.xy), 2.0);
    float dots = 0.125 + 0.5 * abs(cell.x - cell.y) + 0.25 * cell.y;
    // Thins out evenly, cloudy patches a little earlier.
    float patches = 0.5 + 0.25 * (sin(place.x * 0.9 + place.z * 0.5) + sin(place.y * 1.3 + place.x * 0.4));
    if (mix(dots, patches, 0.25) < away) discard;
#endif
    vec3 n = normalize(normal);
    float facing = smoothstep(-0.08, 0.62, dot(n, sun));
    float around = texture(groundMap, (place.xz - groundArea.xy) * groundArea.zw).r;
    // The rock below the land has nothing around it.
    float closed = clamp((around - place.y) * 0.18, 0.0, 0.36) * smoothstep(-0.4, 0.1, n.y);
    float lit = facing * sunReaches(around, closed);
#ifdef WATER
    // Falling water is full of air and shines from within, also in the shade of its land.
    lit = max(lit, 0.55 - abs(shine.x + 2.0));
#endif

    vec3 dark = mix(bounce, shade, n.y * 0.5 + 0.5) * (1.0 - closed);
    vec3 light = mix(dark, sunLight * (1.0 - closed * 0.35), lit);

#ifdef LAMPS
    vec4 pool = texture(lampMap, (place.xz - lampArea.xy) * lampArea.zw);
    vec3 lamp = normalize(vec3(pool.gb, 0.45 * pool.r + 0.001));
    float above = abs(place.y - pool.a / max(pool.r, 0.002));
    // Where many lamps meet, it is bright and no more.
    float bright = min(pool.r, 0.45 + 0.35 * pool.r);
    light += lampLight * bright * (0.55 + 0.45 * dot(n, lamp.xzy)) * exp(-max(above - 2.4, 0.0) * 0.5);
#endif

#ifdef WATER
    vec3 paint = water();
    float glow = 0.0;
#else
    vec3 paint = hue;
    float glow = shine.x > 1.0 ? shine.x - 1.0 : shine.x * shine.y;
#endif
    vec3 c = paint * light;

    // Fur, leaves and cloth catch a little sky on their outlines.
    vec3 view = normalize(eye - place);
    float rim = 1.0 - max(dot(n, view), 0.0);
    c += paint * sunLight * rim * rim * rim * 0.35 * (0.35 + 0.65 * lit);

    c = mix(c, paint * vec3(1.28, 1.14, 0.92), min(glow, 1.0));

    // What the mist below the clouds has swallowed does not shine through it. Far lights do.
    picture = vec4(mix(soften(c), air.rgb, air.a), glow * 0.7 * clamp((0.9 - air.a) * 3.4, 0.0, 1.0));
}
